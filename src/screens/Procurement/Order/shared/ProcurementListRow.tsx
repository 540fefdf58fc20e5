import dayjs from 'dayjs';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor, grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { planStatusConfig, type StatusConfig } from './statuses';

type Status = number | string | null;

interface ProcurementListRowProps<Row> {
  data: Row;
  titleKey?: keyof Row;
  titleTail?: string;
  dateKey?: keyof Row;
  showDate?: boolean;
  hasStatus?: boolean;
  config?: StatusConfig;
  /** Lines under the title; one without a value is left out. */
  numList?: readonly { label: string; value?: number | string | null; numStyle?: StyleProp<TextStyle> }[];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One plan, order or enquiry in a list. */
export function ProcurementListRow<Row extends object>({
  data,
  titleKey = 'name' as keyof Row,
  titleTail = '采购计划',
  dateKey = 'arrivalDate' as keyof Row,
  showDate = true,
  hasStatus = false,
  config = planStatusConfig,
  numList = [],
  onPress,
  style,
}: ProcurementListRowProps<Row>) {
  const { status, statusText } = data as { status?: Status; statusText?: string | null };
  return (
    <TouchableOpacity style={[styles.row, style]} onPress={onPress} accessibilityRole="button">
      <View style={styles.texts}>
        <Text style={styles.title}>{`${data[titleKey] ?? ''}${titleTail}`}</Text>
        {numList
          .filter(({ value }) => value && value !== '0')
          .map(({ label, value, numStyle }) => (
            <Text key={label} numberOfLines={1} style={styles.line}>
              {label}: <Text style={[styles.line, styles.count, numStyle]}>{value}</Text>
            </Text>
          ))}
      </View>
      {showDate && <DueTag day={data[dateKey] as string | undefined} />}
      {hasStatus && <StatusOutlineTag status={status} config={config} statusText={statusText} />}
      <ChevronRight size={18} color={grayColor} />
    </TouchableOpacity>
  );
}

/** Warns from ten days before the materials are due. */
export function DueTag({ day }: { day?: string | null }) {
  const left = day ? dayjs(day).startOf('day').diff(dayjs().startOf('day'), 'day') : Number.NaN;
  if (!(left <= 10)) return null;
  return (
    <View style={[styles.tag, { backgroundColor: left < 0 ? dangerColor : '#FF7D00' }]}>
      <Text style={styles.tagText}>{left < 0 ? `超期${-left}天` : left ? `仅剩${left}天` : '今天到期'}</Text>
    </View>
  );
}

interface StatusOutlineTagProps {
  status?: Status;
  config: StatusConfig;
  statusText?: string | null;
}

export function StatusOutlineTag({ status, config, statusText }: StatusOutlineTagProps) {
  const entry = config[Number.parseInt(String(status), 10)];
  if (!entry) return null;
  return (
    <View style={[styles.tag, { borderWidth: 1, borderColor: entry.color }]}>
      <Text style={[styles.tagText, { color: entry.color }]}>{statusText || entry.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    padding: spaces.edge,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs, marginRight: spaces.xs },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  line: { fontSize: fontSizes.note, color: grayTextColor },
  count: { color: dangerColor },
  tag: { height: 22, justifyContent: 'center', paddingHorizontal: spaces.xs, borderRadius: 3 },
  tagText: { fontSize: fontSizes.small, color: whiteColor },
});
