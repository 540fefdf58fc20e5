import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { pickerDate } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { dangerColor, dividerColor, grayColor, grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate, getToday } from '~/utils/date';

interface DateAndReceiver {
  signTime?: string | null;
  signerInfo?: readonly PickedPerson[] | null;
}

interface ReceiveDateReceiverFieldProps extends FieldComponentProps<DateAndReceiver | null> {
  projectId?: string;
  isDetail?: boolean;
}

/** When the goods came and who took them, side by side. */
export function ReceiveDateReceiverField({ value, onChange, projectId, ...look }: ReceiveDateReceiverFieldProps) {
  const { signTime, signerInfo } = value ?? {};
  const chooseDay = () => {
    const today = getToday();
    pickerDate({ selectedValue: today, maxDate: today }).then(
      (day) => onChange?.({ ...value, signTime: day }),
      () => {},
    );
  };
  const chooseReceiver = () =>
    push('Organization', {
      projectId,
      checkedList: signerInfo,
      confirm: (people) => {
        if (people.length) onChange?.({ ...value, signerInfo: people });
      },
    });
  const names = signerInfo?.flatMap(({ orgName, userName }) => orgName || userName || []).join('，');
  return (
    <Row style={styles.row}>
      <Half {...look} title="收料日期" text={String(formatDate(signTime) ?? '')} onPress={chooseDay} />
      <Half {...look} title="收料员" text={names} onPress={chooseReceiver} />
    </Row>
  );
}

interface HalfProps extends Pick<ReceiveDateReceiverFieldProps, 'required' | 'isDetail'> {
  title: string;
  text?: string;
  onPress: () => void;
}

const Half = ({ title, text, required, isDetail, onPress }: HalfProps) => (
  <TouchableOpacity
    style={styles.half}
    disabled={isDetail}
    onPress={onPress}
    accessibilityRole={isDetail ? undefined : 'button'}
  >
    <Text style={[styles.text, isDetail && styles.quiet]}>
      {title}
      {required && <Text style={styles.star}>*</Text>}
    </Text>
    <Row style={styles.choice}>
      <Text style={[styles.text, !text && styles.placeholder]} numberOfLines={1}>
        {text || (isDetail ? '-' : '请选择')}
      </Text>
      {!isDetail && <ChevronDown size={18} color={grayColor} />}
    </Row>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: dividerColor },
  half: { flex: 1, gap: spaces.xs, padding: spaces.edge },
  choice: { alignItems: 'center', gap: spaces.xs },
  text: { flexShrink: 1, fontSize: fontSizes.title },
  quiet: { fontSize: 16, color: grayTextColor },
  placeholder: { color: placeholderTextColor },
  star: { fontSize: fontSizes.title, color: dangerColor },
});
