import { ScrollView, useWindowDimensions } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { ProcurementListRow } from '~/screens/Procurement/Order/shared/ProcurementListRow';
import { procStatusConfig } from '~/screens/Procurement/Order/shared/statuses';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { grayTextColor } from '~/theme/colors';

interface GeneratedOrdersProps {
  list: readonly PurchaseOrder[];
  onSelect: (order: PurchaseOrder) => void;
}

/** The purchase orders that came of an enquiry sheet. */
export const GeneratedOrders = ({ list, onSelect, showDate = true }: GeneratedOrdersProps & { showDate?: boolean }) =>
  list.map((order) => (
    <ProcurementListRow
      key={order.id}
      data={order}
      titleTail="采购单"
      hasStatus
      config={procStatusConfig}
      showDate={showDate}
      numList={[
        { label: '材料种类', value: order.countSize },
        { label: '供货单位', value: order.supplierName, numStyle: { color: grayTextColor } },
      ]}
      onPress={() => onSelect(order)}
    />
  ));

interface GeneratedOrdersSheetProps extends GeneratedOrdersProps {
  visible: boolean;
  onClose: () => void;
}

export function GeneratedOrdersSheet({ visible, onClose, list, onSelect }: GeneratedOrdersSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={{ maxHeight: height - 60 }}>
      <HeaderWithCancelTitle title={`采购单${list.length}`} dismissCallBack={onClose} />
      <ScrollView>
        <GeneratedOrders list={list} onSelect={onSelect} showDate={false} />
      </ScrollView>
    </SheetPopWindow>
  );
}
