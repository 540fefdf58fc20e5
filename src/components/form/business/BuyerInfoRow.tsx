import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../../text/Text';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps, FormFieldSchema, FormValues } from '../types';
import { BuyerInfoSheet } from './BuyerInfoSheet';

export interface BuyerInfoRowProps
  extends FieldComponentProps<FormValues | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** The members of the value that hold address, contact and number. */
  nameKey?: string;
  peopleKey?: string;
  phoneKey?: string;
  /** Whether the sheet saves. */
  hasFooter?: boolean;
  isShowContactInfo?: boolean;
  modelTitle?: string;
  /** The fields of the sheet. */
  columns?: readonly FormFieldSchema[];
}

/** An address with its contact, edited in a sheet. */
export default function BuyerInfoRow({
  value,
  onChange,
  nameKey = 'deliveryAllAddress',
  peopleKey = 'purchaseUnitName',
  phoneKey = 'purchaseUnitPhone',
  hasArrow = true,
  hasFooter = true,
  isShowContactInfo = true,
  modelTitle = '购货商信息',
  columns,
  ...row
}: BuyerInfoRowProps) {
  const [isOpen, setOpen] = useState(false);
  const [isLong, setLong] = useState(false);
  const { [nameKey]: name, [peopleKey]: contact, [phoneKey]: phone } = value ?? {};
  return (
    <>
      <FormRow
        isLabelCenter
        {...row}
        hasArrow={hasArrow}
        onPress={hasArrow && columns ? () => setOpen(true) : undefined}
      >
        <View style={styles.info}>
          <Text
            style={[styles.name, !name && styles.placeholder, isLong && styles.long]}
            onLayout={({ nativeEvent: { layout } }) => setLong(layout.height > ONE_LINE)}
          >
            {name || '请输入'}
          </Text>
          {isShowContactInfo && (contact || phone) ? (
            <Text style={styles.contact}>{[contact, phone].filter(Boolean).join(' ')}</Text>
          ) : null}
        </View>
      </FormRow>
      {columns && (
        <BuyerInfoSheet
          visible={isOpen}
          onClose={() => setOpen(false)}
          info={value}
          columns={columns}
          hasFooter={hasFooter}
          modelTitle={modelTitle}
          onSave={(info) => onChange?.(info)}
        />
      )}
    </>
  );
}

const ONE_LINE = 40;

const styles = StyleSheet.create({
  info: { flexShrink: 1 },
  name: { fontSize: 16, textAlign: 'right' },
  placeholder: { color: placeholderTextColor },
  long: { textAlign: 'left' },
  contact: { marginTop: spaces.xs, fontSize: fontSizes.note, color: grayTextColor, textAlign: 'right' },
});
