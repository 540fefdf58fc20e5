import { type ColorValue, ScrollView, StyleSheet, View } from 'react-native';
import { DetailDialog } from '~/components/dialogs/DetailDialog';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { Amount, PlanActualDetail } from '~/services/Diary/diary';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** What was asked about a row of people or machines. */
export interface ShownDetail {
  detail: PlanActualDetail;
  /** 1 people, 2 machines. */
  type?: number | null;
  unit?: string | null;
}

interface PersonnelDetailDialogProps {
  /** Nothing while the dialog is closed. */
  item?: ShownDetail;
  onClose: () => void;
}

export const detailTitle = (type?: number | null) => (type === 1 ? '查看工种明细' : '查看机械明细');

/** Where on the site the people of a work type, or machines of a kind, were. */
export const PersonnelDetailDialog = ({ item, onClose }: PersonnelDetailDialogProps) => (
  <DetailDialog visible={Boolean(item)} title={detailTitle(item?.type)} onCancel={onClose}>
    <ScrollView style={styles.body}>
      {item && <AttendanceLines detail={item.detail} total={item.detail.actualAmount} unit={item.unit} />}
    </ScrollView>
  </DetailDialog>
);

interface AttendanceLinesProps {
  detail: PlanActualDetail;
  total?: Amount;
  unit?: string | null;
  /** Of all texts. */
  color?: ColorValue;
}

const shortened = (position?: string | null) => {
  const part = `${position ?? ''} `;
  return part.length > 8 ? `${part.slice(0, 8)}...` : part;
};

/** How many came in all, then part by part. */
export const AttendanceLines = ({ detail, total, unit, color }: AttendanceLinesProps) => (
  <View style={styles.lines}>
    <Text style={[styles.name, { color }]}>
      {`${detail.name ?? ''} `}
      <Text style={[styles.note, { color: color ?? noteColor }]}>{`实际出勤 ${total ?? 0}${unit ?? ''}：`}</Text>
    </Text>
    {detail.list?.map(({ position, actualAmount }, index) => (
      <Row key={index} style={styles.line}>
        <Text style={{ color }}>{shortened(position)}</Text>
        <Text style={{ color }}>{`实际出勤${actualAmount ?? 0}${unit ?? ''}`}</Text>
      </Row>
    ))}
  </View>
);

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1, marginBottom: 20 },
  lines: { paddingHorizontal: spaces.m, gap: spaces.edge },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontWeight: 'normal' },
  line: { justifyContent: 'space-between' },
});
