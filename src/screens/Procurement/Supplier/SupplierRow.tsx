import Check from 'lucide-react-native/icons/check';
import { StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { dividerColor, grayTextColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface SupplierRowProps {
  supplier: SupplierRecord;
  search?: string;
  isChosen?: boolean;
  isGrey?: boolean;
  hasContact?: boolean;
  chosenStyle?: TextStyle;
  onPress: () => void;
}

export const SupplierRow = ({
  supplier,
  search,
  isChosen,
  isGrey,
  hasContact,
  chosenStyle,
  onPress,
}: SupplierRowProps) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => onPress()}
    accessibilityRole="button"
    accessibilityState={{ selected: isChosen }}
  >
    <View style={styles.texts}>
      <HighlightText
        name={supplier.supplierName || '-'}
        search={search}
        style={[styles.name, isChosen && [styles.chosen, chosenStyle], isGrey && styles.grey]}
      />
      {hasContact && <Text style={styles.contact}>{`联系人：${supplier.contactsInfo?.[0]?.contactUser || '/'}`}</Text>}
    </View>
    {isChosen && <Check size={20} color={chosenStyle?.color ?? primaryColor} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    minHeight: 52,
    paddingVertical: spaces.edge,
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: 16 },
  chosen: { color: primaryColor },
  grey: { color: grayTextColor },
  contact: { fontSize: fontSizes.note, color: noteColor },
});
