import Check from 'lucide-react-native/icons/check';
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HeaderWithCancelTitle } from '../../../components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '../../../components/dialogs/SheetPopWindow';
import { DataList } from '../../../components/lists/DataList';
import { Text } from '../../../components/text/Text';
import type { ContractOption } from '../../../stores/PaymentRequestStore';
import { dividerColor, grayTextColor, primaryColor } from '../../../theme/colors';
import { fontSizes, spaces } from '../../../theme/sizes';

interface ContractChooserSheetProps {
  visible: boolean;
  value?: string | null;
  options: readonly ContractOption[];
  /** Below the options. */
  footer?: ReactElement;
  onChange: (option: ContractOption) => void;
  onClose: () => void;
}

export const ContractChooserSheet = ({
  visible,
  value,
  options,
  footer,
  onChange,
  onClose,
}: ContractChooserSheetProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendModalStyles={styles.backdrop}>
    <View style={styles.panel}>
      <HeaderWithCancelTitle title="选择合同" dismissCallBack={onClose} />
      <DataList
        data={options}
        rowKey="value"
        extraData={value}
        ListFooterComponent={footer}
        renderRow={({ item }) => (
          <ContractOptionRow
            item={item}
            selected={item.value === value}
            onPress={() => {
              onChange(item);
              onClose();
            }}
          />
        )}
      />
    </View>
  </SheetPopWindow>
);

const ContractOptionRow = ({
  item,
  selected,
  onPress,
}: {
  item: ContractOption;
  selected: boolean;
  onPress: () => void;
}) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button" accessibilityState={{ selected }}>
    <View style={styles.texts}>
      <Text style={styles.label}>{item.label ?? '-'}</Text>
      {item.signDate ? <Text style={styles.date}>{`签订日期：${item.signDate}`}</Text> : null}
    </View>
    {selected && <Check size={20} color={primaryColor} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.7)' },
  panel: { height: 310, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    minHeight: 52,
    marginHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16 },
  date: { fontSize: fontSizes.note, color: grayTextColor },
});
