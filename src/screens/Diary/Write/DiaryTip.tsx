import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { noteColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** Says where the rows come from that the person hasn't entered, until he has read it. */
export function DiaryTip({ projectId }: { projectId?: string }) {
  const { diaryStore } = useStores();
  const { data: isUnread } = useLoaded(() => diaryStore.fetchDiaryTip({ projectId }), projectId);
  const [isClosed, setClosed] = useState(false);
  if (!isUnread || isClosed) return null;
  const close = () => {
    setClosed(true);
    quietly(diaryStore.closeDiaryTip({ projectId }));
  };
  return (
    <Row style={styles.tip}>
      <Info size={16} color={warningColor} />
      <Text style={styles.text}>当天“点人员点机械”的数据会自动带入日志，橙色的行只能删除，不能修改</Text>
      <TouchableOpacity style={styles.close} onPress={close} accessibilityRole="button" accessibilityLabel="不再提示">
        <X size={16} color={noteColor} />
      </TouchableOpacity>
    </Row>
  );
}

const styles = StyleSheet.create({
  tip: { alignItems: 'center', gap: spaces.s, paddingLeft: spaces.edge, backgroundColor: '#FEF4EE' },
  text: { flex: 1, fontSize: fontSizes.note, color: warningColor },
  close: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
