import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { DataList } from '~/components/lists/DataList';
import type { ContractOption } from '~/stores/Payment/PaymentRequestStore';
import { ChoiceRow } from '../ChoiceRow';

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
          <ChoiceRow
            label={item.label}
            note={item.signDate && `签订日期：${item.signDate}`}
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

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.7)' },
  panel: { height: 310, flexShrink: 1 },
});
