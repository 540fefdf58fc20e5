import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ProjectManageView } from '~/services/Organization/projectAdmin';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ProjectSummaryProps {
  view: ProjectManageView;
  onSwitch: () => void;
}

/** Which project is administered, by whom, and how many work on it. */
export const ProjectSummary = ({ view, onSwitch }: ProjectSummaryProps) => (
  <View style={styles.block}>
    <TouchableOpacity style={styles.top} onPress={onSwitch} accessibilityRole="button">
      <Text style={styles.name}>{view.pojectName}</Text>
      <Text style={styles.switch}>切换项目</Text>
      <ChevronRight size={18} color={primaryColor} />
    </TouchableOpacity>
    <Divider style={styles.divider} />
    <View style={styles.lines}>
      <Line label="成员人数" text={`${view.userCount ?? 0}人`} />
      <Line label="管理人员" text={view.pojectUserList?.map(({ userName }) => userName).join('、')} />
    </View>
  </View>
);

const Line = ({ label, text }: { label: string; text?: string }) => (
  <Row style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{text}</Text>
  </Row>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, backgroundColor: whiteColor },
  top: { minHeight: 59, paddingVertical: spaces.s, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 18, fontWeight: 'bold', color: normalColor },
  switch: { marginLeft: spaces.edge, fontSize: fontSizes.body, color: primaryColor },
  divider: { backgroundColor: '#F0F0F0' },
  lines: { paddingVertical: spaces.edge, gap: spaces.s },
  line: { gap: spaces.edge },
  label: { fontSize: fontSizes.body, color: grayTextColor },
  text: { flex: 1, fontSize: fontSizes.body, color: normalColor },
});
