import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dangerColor, dividerColor, grayColor, normalColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { useScreenSize } from '../../hooks/useScreenSize';
import { Row } from '../../layout/Row';
import { CompactImageUploader } from '../../media/CompactImageUploader';
import { Text } from '../../text/Text';
import { FieldRow } from '../FieldRow';
import type { FieldComponentProps, FormFieldSchema, FormValues } from '../types';
import { SupplierAccountSheet } from './SupplierAccountSheet';

export interface SupplierAccountRowProps extends FieldComponentProps<FormValues | null> {
  /** Only shows the account. */
  preview?: boolean;
  /** The fields in which it is typed. */
  columns?: readonly FormFieldSchema[];
  /** The members of the value that hold vouchers, account number and bank. */
  pictureKey?: string;
  numKey?: string;
  titleKey?: string;
  placeholder?: string;
}

/** A supplier's bank account with its voucher. */
export default function SupplierAccountRow({
  value,
  onChange,
  required,
  preview = false,
  columns,
  pictureKey = 'cashVoucher',
  numKey = 'cashBankAccount',
  titleKey = 'cashBank',
  placeholder = '请输入',
  errors,
}: SupplierAccountRowProps) {
  const { width } = useScreenSize();
  const [isOpen, setOpen] = useState(false);
  const { [numKey]: number, [titleKey]: bank, [pictureKey]: vouchers } = value ?? {};
  return (
    <FieldRow errors={errors}>
      <Row style={styles.row}>
        <TouchableOpacity
          style={styles.account}
          disabled={preview || !columns}
          onPress={() => setOpen(true)}
          accessibilityRole="button"
        >
          <Text style={[styles.label, width < NARROW && styles.narrow]}>
            供应商账户
            {required && !preview && <Text style={styles.star}>*</Text>}
          </Text>
          <View style={styles.texts}>
            {number || bank ? (
              <>
                <Text style={styles.detail}>{number}</Text>
                <Text style={styles.detail}>{bank}</Text>
              </>
            ) : (
              <Text style={[styles.text, styles.placeholder]}>{placeholder}</Text>
            )}
          </View>
          {!preview && <ChevronRight size={22} color={grayColor} />}
        </TouchableOpacity>
        {(!preview || vouchers?.length > 0) && (
          <>
            <View style={styles.divider} />
            <CompactImageUploader
              single
              imageSize={40}
              preview={preview}
              value={vouchers}
              onChange={(pictures) => onChange?.({ ...value, [pictureKey]: pictures })}
            />
          </>
        )}
      </Row>
      {columns && (
        <SupplierAccountSheet
          visible={isOpen}
          onClose={() => setOpen(false)}
          info={value}
          columns={columns}
          onSave={(account) => onChange?.(account)}
        />
      )}
    </FieldRow>
  );
}

/** Screens on which the label leaves an account number its line only when it takes two itself. */
const NARROW = 360;

const styles = StyleSheet.create({
  row: { flex: 1, alignItems: 'center' },
  account: {
    paddingLeft: 12,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    paddingRight: spaces.xs,
  },
  label: { fontSize: fontSizes.title, color: normalColor },
  narrow: { width: 52 },
  star: { fontSize: fontSizes.title, color: dangerColor },
  texts: { flex: 1, marginLeft: spaces.xs },
  text: { fontSize: 16, textAlign: 'right' },
  // Nineteen digits fit on one line.
  detail: { fontSize: fontSizes.small, lineHeight: 20, textAlign: 'right' },
  placeholder: { color: placeholderTextColor },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: dividerColor },
});
