import { StyleSheet, View } from 'react-native';
import { dividerColor } from '~/theme/colors';
import { useScreenSize } from '../../hooks/useScreenSize';
import { Row } from '../../layout/Row';
import { FieldRow } from '../FieldRow';
import type { FieldComponentProps, FormValues } from '../types';
import InputRow from './InputRow';

interface ContactPhoneRowProps extends FieldComponentProps<FormValues | null> {
  /** The members of the value that hold name and number. */
  contactNameKey?: string;
  contactPhoneKey?: string;
  contactNameWidth?: number;
  placeholder?: string;
  textColor?: string;
  /** Only shows both. */
  isDetail?: boolean;
  isTable?: boolean;
  /** Draws one line under the pair. */
  noBorder?: boolean;
}

/** A contact and the telephone number, side by side where the number has room whole, else one above the other. */
export default function ContactPhoneRow({
  value,
  onChange,
  contactNameKey = 'contactName',
  contactPhoneKey = 'contactPhone',
  contactNameWidth = 167,
  placeholder,
  textColor,
  required,
  isDetail = false,
  isTable = true,
  noBorder,
  errors,
}: ContactPhoneRowProps) {
  const isNarrow = useScreenSize().width < ROOM_FOR_BOTH;
  const input = { placeholder, textColor, required, isTable, editable: !isDetail };
  const phone = String(value?.[contactPhoneKey] ?? '');
  const change = (key: string, text: string) => onChange?.({ ...value, [key]: text });
  return (
    <FieldRow errors={errors}>
      <Row style={[styles.pair, isNarrow && styles.stacked, noBorder && styles.border]}>
        <View style={!isNarrow && { width: contactNameWidth }}>
          <InputRow
            {...input}
            label="联系人"
            maxLength={30}
            value={value?.[contactNameKey]}
            onChange={(name) => change(contactNameKey, String(name))}
          />
        </View>
        <View style={isNarrow ? styles.line : styles.divider} />
        <View style={!isNarrow && styles.phone}>
          <InputRow
            {...input}
            label="电话"
            isNum
            keyboardType="numeric"
            // A pasted number may hold marks between its digits: they need room until they are taken out.
            maxLength={phone.length < PHONE_LENGTH ? 2 * PHONE_LENGTH : PHONE_LENGTH}
            value={phone}
            onChange={(typed) => change(contactPhoneKey, String(typed).replace(/\D/g, '').slice(0, PHONE_LENGTH))}
          />
        </View>
      </Row>
    </FieldRow>
  );
}

const PHONE_LENGTH = 11;
const ROOM_FOR_BOTH = 375;

const styles = StyleSheet.create({
  pair: { flex: 1 },
  stacked: { flexDirection: 'column' },
  line: { height: 1, backgroundColor: dividerColor },
  border: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: dividerColor },
  phone: { flex: 1 },
});
