import Ellipsis from 'lucide-react-native/icons/ellipsis';
import FileText from 'lucide-react-native/icons/file-text';
import History from 'lucide-react-native/icons/history';
import { StyleSheet, View } from 'react-native';
import { DarkPopoverMenu } from '~/screens/Approval/shared/DarkPopoverMenu';
import { normalColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

interface SummaryMenuProps {
  actions: { share: () => void; modifyRecord: () => void };
}

/** What can be done with a summary, in its header. */
export const SummaryMenu = ({ actions }: SummaryMenuProps) => (
  <DarkPopoverMenu
    actions={[
      { value: 'share', label: '预览并分享', icon: FileText, onSelect: actions.share },
      { value: 'modifyRecord', label: '修改记录', icon: History, onSelect: actions.modifyRecord },
    ]}
  >
    <View style={styles.more} accessibilityLabel="更多">
      <Ellipsis size={24} color={normalColor} />
    </View>
  </DarkPopoverMenu>
);

const styles = StyleSheet.create({
  more: { width: touchSize + 8, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
