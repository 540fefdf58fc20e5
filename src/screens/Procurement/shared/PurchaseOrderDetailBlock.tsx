import { StyleSheet, View } from 'react-native';
import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import DetailRow from '~/components/form/fields/DetailRow';
import { SectionGap } from '~/components/layout/Dividers';
import { BorderedFrame } from '~/components/layout/Frames';
import { ApprovalWarningBanner } from '~/screens/Approval/Views/shared/ApprovalWarningBanner';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';
import { CreatorTimeFooter } from './CreatorTimeFooter';
import { orderColumns } from './detailColumns';
import MaterialDetailTable from './MaterialDetailTable';
import OtherCostsBlock from './OtherCostsBlock';
import { PlanLink } from './PlanLink';

interface PurchaseOrderDetailBlockProps {
  data?: PurchaseOrder | null;
  projectId?: string | null;
  /** Shows the warnings that approvers should see. */
  hasException?: boolean;
}

/** A whole purchase order, only to be read. */
export function PurchaseOrderDetailBlock({ data, hasException }: PurchaseOrderDetailBlockProps) {
  const order = data ?? {};
  const { contactName, contactPhone, invoiceTaxRate } = order;
  const hasInvoice = [1, 2].includes(Number(order.invoiceType));
  return (
    <View style={styles.block}>
      <DetailRow isPadding label="采购方式" value={Number(order.type) === 1 ? '零星采购' : '大宗采购'} />
      <SectionGap />
      {hasException && <ApprovalWarningBanner businessType="purchase" businessId={order.id} />}
      <BorderedFrame style={styles.frame}>
        <DetailRow {...cell} label="到场日期" value={order.arrivalDate} />
        <DetailRow {...cell} label="供应商" value={order.supplierName} />
        <ContactPhoneRow isDetail noBorder value={{ contactName, contactPhone }} />
        <DetailRow {...cell} label="发票类型" value={order.invoiceTypeText} />
        {hasInvoice && (
          <DetailRow {...cell} label="发票税率" value={isEmpty(invoiceTaxRate) ? undefined : `${invoiceTaxRate}%`} />
        )}
        <MaterialDetailTable
          isTable
          hasTag
          hasUnplannedTag
          hasTotal
          label="材料种类"
          totalTitle="材料总价"
          titleExtra={<PlanLink order={order} />}
          value={order.infoList}
          columns={orderColumns}
        />
        <OtherCostsBlock isDetail isTopBorder={false} isBottomBorder value={order.otherFees} />
        <DetailRow
          {...cell}
          label="总价(元)"
          placeholder="系统生成"
          value={formatNumber(order.totalPrice, '0,0.[0000]') || undefined}
        />
        <DetailRow {...cell} inline={false} label="备注" value={order.remarks || '/'} />
      </BorderedFrame>
      <CreatorTimeFooter data={order} />
    </View>
  );
}

const cell = { isTable: true, noBorder: false };

const styles = StyleSheet.create({
  block: { backgroundColor: whiteColor },
  frame: { marginHorizontal: spaces.edge, marginTop: spaces.edge },
});
