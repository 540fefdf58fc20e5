//auto
export interface PurchaseOrderDetailBlockProps {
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
        <DetailRow isTable label="到场日期" value={order.arrivalDate} />
        <DetailRow isTable label="供应商" value={order.supplierName} />
        <ContactPhoneRow isDetail value={{ contactName, contactPhone }} />
        <DetailRow isTable label="发票类型" value={order.invoiceTypeText} />
        {hasInvoice && (
          <DetailRow isTable label="发票税率" value={isEmpty(invoiceTaxRate) ? undefined : `${invoiceTaxRate}%`} />
        )}
        <MaterialDetailTable
          isTable
          hasTag
          hasUnplannedTag
          hasTotal
          label="材料种类"
          totalTitle="材料总价"
          titleExtra={order.purchasePlanName ? <PlanLink order={order} /> : null}
          value={order.infoList}
          columns={orderColumns}
        />
        <OtherCostsBlock isDetail isTopBorder={false} isBottomBorder value={order.otherFees} />
        <DetailRow
          isTable
          label="总价(元)"
          placeholder="系统生成"
          value={formatNumber(order.totalPrice, '0,0.[0000]') || undefined}
        />
        <DetailRow isTable inline={false} label="备注" value={order.remarks || '/'} />
      </BorderedFrame>
      <CreatorTimeFooter data={order} />
    </View>
  );
}

const PlanLink = ({ order: { purchasePlanId, purchasePlanName } }: { order: PurchaseOrder }) => (
  <TouchableOpacity
    style={styles.link}
    disabled={!purchasePlanId}
    onPress={() => navigate('ProcurementPlanDetail', { orderId: purchasePlanId as string })}
    accessibilityRole="link"
  >
    <Text style={styles.linked}>已关联</Text>
    <Text style={styles.plan} numberOfLines={1}>{`${purchasePlanName}采购计划单`}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  block: { backgroundColor: whiteColor },
  frame: { marginHorizontal: spaces.edge, marginTop: spaces.edge },
  link: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spaces.xs, minHeight: touchSize },
  linked: { fontSize: fontSizes.note, color: noteColor },
  plan: { flexShrink: 1, fontSize: fontSizes.note, color: primaryColor },
});
