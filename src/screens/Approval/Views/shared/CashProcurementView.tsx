import { StyleSheet, View } from 'react-native';
import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import SupplierAccountRow from '~/components/form/business/SupplierAccountRow';
import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import DetailRow from '~/components/form/fields/DetailRow';
import { SectionGap } from '~/components/layout/Dividers';
import { BorderedFrame } from '~/components/layout/Frames';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { deliveryLabels, readOnlyFields } from '~/screens/Procurement/CallMaterial/shared/delivery';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { MaterialBusinessType } from '~/services/Material/material';
import { type CashPurchaseOrder, COMPANY_ACCOUNT } from '~/services/Procurement/cashPurchase';
import { dangerColor, normalColor, whiteColor } from '~/theme/colors';

const cell = { isTable: true, noBorder: false };

const buyerFields = readOnlyFields(deliveryLabels);

const columns: MaterialTableColumn[] = [
  {
    label: '数量',
    dataIndex: 'calledCount',
    width: 122,
    type: 'numberCompareText',
    comConfig: {
      type: 'count',
      compareShowHint: true,
      compareList: [{ title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false }],
    },
  },
  {
    label: '单价(元)',
    dataIndex: 'price',
    width: 90,
    type: 'numberCompareText',
    comConfig: { type: 'price', compareList: [{ title: '比预算', key: 'actualPrice' }] },
  },
  { label: '进场日期', dataIndex: 'approachDate', width: 90, type: 'selectDate' },
  { label: '品牌', dataIndex: 'brand', width: 80, type: 'singleInput' },
  { label: '图样', dataIndex: 'images', width: 80, type: 'imagePicker', comConfig: { imageSize: { width: 75 } } },
];

interface CashProcurementViewProps {
  data?: CashPurchaseOrder | null;
  /** The settlement method. */
  type?: number | string | null;
}

/** A cash purchase, only to be read. */
export default function CashProcurementView({ data, type }: CashProcurementViewProps) {
  const order = data ?? {};
  const isCompanys = String(type) === COMPANY_ACCOUNT;
  return (
    <View style={styles.block}>
      <DetailRow isSpace isDetail={false} label="结算方式" value={isCompanys ? '公司账户支付' : '个人现金支付'} />
      <SectionGap />
      <BorderedFrame style={styles.frame}>
        <DetailRow {...cell} label="供应商" value={order.supplierName} />
        {isCompanys && <SupplierAccountRow preview required value={order} />}
        <ContactPhoneRow
          isDetail
          isTable
          noBorder
          contactNameKey="supplierContact"
          contactPhoneKey="supplierPhone"
          textColor={normalColor}
          value={order}
        />
        <BuyerInfoRow
          {...cell}
          isDetail
          label="送货至"
          peopleKey="purchaseUnitContact"
          hasFooter={false}
          columns={buyerFields}
          value={order}
        />
        <MaterialDetailTable
          isTable
          hasTotal
          label="材料明细"
          totalStyle={styles.total}
          businessType={MaterialBusinessType.CASH_PURCHASE_BUSINESS}
          businessId={order.orderId}
          columns={columns}
          value={order.itemsList}
        />
        <DetailRow {...cell} label="备注" value={order.remark || '/'} />
        <DetailRow isTable label="采购人" value={order.callUserName} />
      </BorderedFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: whiteColor },
  frame: { margin: 12 },
  total: { color: dangerColor },
});
