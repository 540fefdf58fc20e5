import ChevronRight from 'lucide-react-native/icons/chevron-right';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RoundedAvatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { OpenRectification, OverdueCheck } from '~/services/Safety/safety';
import { dangerColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

const dayOf = (time: string | null | undefined) => formatDate(time, 'YYYY/MM/DD') || '-';

interface RowProps<Row> {
  record: Row;
  onPress: () => void;
}

/** Something that is to be put right. */
export const RectificationRow = ({ record, onPress }: RowProps<OpenRectification>) => (
  <RiskRow warning={record.todoRemark} onPress={onPress}>
    {record.urls?.[0] ? <RoundedAvatar src={record.urls[0]} style={styles.photo} /> : null}
    <View style={styles.fill}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.title}>
          {record.remark || '-'}
        </Text>
        <Text style={styles.text}>{formatDate(record.checkTime, 'YYYY/MM/DD HH:mm')?.toString()}</Text>
      </View>
      <Text style={styles.text}>{`整改截止 ${dayOf(record.rectifyTime)}`}</Text>
      <Text style={styles.text}>
        {`整改人 ${record.rectifyUserName || '-'}　检查人 ${record.checkUserName || '-'}`}
      </Text>
    </View>
  </RiskRow>
);

/** A check that should have been made. */
export const OverdueCheckRow = ({ record, onPress }: RowProps<OverdueCheck>) => (
  <RiskRow warning={record.todoRemark} onPress={onPress}>
    <Text style={styles.title}>{record.name || '-'}</Text>
    <Text style={styles.text}>{`计划检查时间 ${dayOf(record.nextTime)}`}</Text>
  </RiskRow>
);

interface RiskRowProps {
  warning?: string | null;
  onPress: () => void;
  children: ReactNode;
}

const RiskRow = ({ warning, onPress, children }: RiskRowProps) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <View style={styles.content}>{children}</View>
    <View style={styles.foot}>
      {warning ? <TriangleAlert size={14} color={dangerColor} /> : null}
      <Text style={styles.warning}>{warning}</Text>
      <ChevronRight size={16} color={grayTextColor} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { marginBottom: spaces.s, paddingHorizontal: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  content: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, paddingVertical: spaces.edge },
  photo: { width: 70, height: 70 },
  fill: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1, fontSize: fontSizes.body, lineHeight: 22, fontWeight: 'bold' },
  text: { fontSize: fontSizes.small, lineHeight: 20, color: grayTextColor },
  foot: {
    minHeight: touchSize - spaces.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  warning: { flex: 1, fontSize: fontSizes.note, color: dangerColor },
});
