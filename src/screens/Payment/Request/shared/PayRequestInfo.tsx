import { StyleSheet, View } from 'react-native';
import CostCategoryField from '~/components/form/business/CostCategoryField';
import FileUploadField from '~/components/form/fields/FileUploadField';
import { ApprovalWarningBanner } from '~/screens/Approval/Views/shared/ApprovalWarningBanner';
import { PaymentMethods } from '~/screens/Payment/PlannedRequest/shared/codes';
import { MaterialBusinessType } from '~/services/Material/material';
import { NO_CONTRACT, type PayRequest } from '~/services/Payment/payRequest';
import { normalColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { InvoiceLinkField, PurchaseLinkField, SettlementLinkField } from '../fields/linkFields';
import { PayApplyAmountField } from '../fields/PayApplyAmountField';
import { PayContractField } from '../fields/PayContractField';
import { blockStyle, cell, TextRow } from '../fields/rowLook';
import { CostTypes, isAdvances, labels, PayType, TypeConfig } from '../vocabulary';

interface PayRequestInfoProps {
  value?: PayRequest | null;
  /** For approvers: begins with what the service's own check has found. */
  hasException?: boolean;
}

const links = [
  ['relateSettlement', SettlementLinkField],
  ['relateInvoice', InvoiceLinkField],
  ['relatePurchase', PurchaseLinkField],
] as const;

const readOnly = { ...cell, editable: false, placeholder: '-' };

const labelOf = (options: typeof CostTypes, value: unknown) => options.find((one) => one.value === value)?.label;

/** A request in the rows of its form, only to be read. */
export default function PayRequestInfo({ value, hasException }: PayRequestInfoProps) {
  const request = value ?? {};
  const { id, type, contractId, costCategory, accessories } = request;
  const projectId = request.projectId ?? undefined;
  return (
    <View style={styles.block}>
      {hasException && (
        <ApprovalWarningBanner businessType={MaterialBusinessType.PAYMENT_APPLY_BUSINESS} businessId={id} />
      )}
      <TextRow label={labels.name} value={request.name && `${request.name}付款申请单`} />
      <TextRow label={labels.applyDate} value={formatDate(request.applyDate) as string} />
      <TextRow label={labels.typeText} value={TypeConfig[String(type)]?.typeText ?? request.typeText} />
      <TextRow label={labels.applyUserInfo} value={request.applyUserName} />
      {type === PayType.LABOR ? (
        <TextRow label={labels.teamInfo} value={request.teamName} />
      ) : (
        <TextRow label={labels.supplierInfo} value={request.supplierName} />
      )}
      {type === PayType.SUBCONTRACT && <TextRow label={labels.subpackageInfo} value={request.subpackageName} />}
      <PayContractField
        {...readOnly}
        label={labels.contractId}
        value={contractId || NO_CONTRACT}
        savedContract={contractId ? { value: contractId, label: request.contractName } : undefined}
        id={id}
        type={type ?? undefined}
        projectId={projectId}
        supplierId={request.supplierId ?? undefined}
        teamId={request.teamId ?? undefined}
        subpackageId={request.subpackageId ?? undefined}
      />
      {links.map(([key, Link]) =>
        request[key]?.length ? <Link key={key} {...readOnly} label={labels[key]} value={request[key]} /> : null,
      )}
      <PayApplyAmountField editable={false} label={labels.applyAmount} value={request.applyAmount} />
      {type === PayType.SUPPLIER && (
        <>
          <TextRow label={labels.isAdvanceDeduction} value={labelOf(isAdvances, request.isAdvanceDeduction ?? 0)} />
          {request.isAdvanceDeduction === 1 && (
            <TextRow label={labels.advanceDeductionAmount} value={request.advanceDeductionAmount} />
          )}
          <TextRow label={labels.actualAmount} value={request.actualAmount} />
        </>
      )}
      <TextRow label={labels.expectedPaymentMethod} value={labelOf(PaymentMethods, request.expectedPaymentMethod)} />
      {costCategory && request.costCategoryInfo?.length ? (
        <>
          <TextRow label={labels.costCategory} value={labelOf(CostTypes, costCategory)} />
          <View style={blockStyle}>
            <CostCategoryField
              label={labels.costCategoryInfo}
              editable={false}
              hasBottomBorder={false}
              value={request.costCategoryInfo}
              costCategory={costCategory}
              projectId={projectId}
            />
          </View>
        </>
      ) : null}
      {accessories?.length ? (
        <FileUploadField isTable preview label={labels.accessories} labelStyle={styles.label} value={accessories} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: whiteColor },
  label: { fontSize: fontSizes.title, color: normalColor },
});
