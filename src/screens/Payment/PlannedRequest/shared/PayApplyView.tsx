import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { MISSING } from '~/screens/Payment/Plan/shared/figures';
import type { PaymentRequest } from '~/services/Payment/paymentRequest';
import { excessColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { ApplyAmountField } from './ApplyAmountField';
import { ContractAmountModal } from './ContractAmountModal';
import { CostCategoryView } from './CostCategoryView';
import { ON_BEHALF } from './codes';
import { PayAttachmentRow, PayDetailRow } from './PayDetailRow';

type Part = { data: PaymentRequest };

/** A payment request of the first version. */
export default function PayApplyView({ data, isInApprovalDetail }: Part & { isInApprovalDetail?: boolean }) {
  const [showsAmounts, setShowsAmounts] = useState(false);
  const showAmounts = () => setShowsAmounts(true);
  const { planAmount, balancePlanAmount, costCategory, paymentFile } = data;
  return (
    <View style={styles.view}>
      {isInApprovalDetail && <PayDetailRow title="项目名称" content={data.projectName} />}
      <PayDetailRow title="供应商名称" content={data.supplierName} />
      {Number(planAmount) > 0 && (
        <>
          <PayDetailRow title="本月排款金额:" content={`${formatNumber(planAmount)}元`} onShowInfo={showAmounts} />
          <PayDetailRow
            title="本月排款余额"
            content={Number(balancePlanAmount) ? `${formatNumber(balancePlanAmount)}元` : MISSING}
          />
        </>
      )}
      <PayDetailRow title="计划支付日期" content={data.planPaymentDate} />
      <PayDetailRow title="付款方式" content={data.paymentMethodText} />
      <PayDetailRow title="付款申请类型" content={data.typeText} />
      <Accounts data={data} />
      <Divider />
      <Amounts data={data} />
      <PayDetailRow title="查看详情" content="点击查看" onPress={showAmounts} />
      <Divider />
      <Grounds data={data} />
      {costCategory ? (
        <>
          <PayDetailRow title="成本分类" content={costCategory === 1 ? '单分类' : '多分类'} />
          <CostCategoryView
            label="分类明细"
            value={data.costCategoryInfo}
            costCategory={costCategory}
            amountName="付款金额"
            projectId={data.projectId}
          />
        </>
      ) : null}
      {paymentFile?.length ? (
        <PayDetailRow title="附件" style={styles.files}>
          {paymentFile.map((file, index) => (
            <PayAttachmentRow key={index} items={paymentFile} item={file} />
          ))}
        </PayDetailRow>
      ) : null}
      {data.operator ? <PayDetailRow title="经办人" content={data.operator} /> : null}
      {data.remark ? <PayDetailRow title="用款内容" content={data.remark} /> : null}
      <ContractAmountModal
        visible={showsAmounts}
        data={data}
        isInApprovalDetail={isInApprovalDetail}
        onClose={() => setShowsAmounts(false)}
      />
    </View>
  );
}

const Accounts = ({ data: { bankCardNo, bankCardName, openBank, accountObj } }: Part) => (
  <>
    {bankCardNo ? (
      <>
        <PayDetailRow title="银行卡号" content={bankCardNo} />
        <PayDetailRow title="账户名" content={bankCardName} />
        <PayDetailRow title="开户行" content={openBank} />
      </>
    ) : null}
    {accountObj ? (
      <>
        <PayDetailRow title="出款账户" content={accountObj.typeText} />
        <PayDetailRow title="出款开户行" content={accountObj.openBank} />
        <PayDetailRow title="出款银行卡号" content={accountObj.bankCardNo} />
      </>
    ) : null}
  </>
);

function Amounts({ data }: Part) {
  const limits = { isAdvance: data.isAdvance, earlyWarningAmount: data.earlyWarningAmount, planDetail: data };
  const deducts = String(data.isDeductionAdvance) === '1';
  return (
    <>
      <ApplyAmountField isDetail label="申请支付金额" value={data.applyAmount} {...limits} />
      <PayDetailRow title="是否使用预付款抵扣" content={deducts ? '是' : '否'} />
      {deducts && (
        <>
          <PayDetailRow title="预付款金额" content={data.advanceDeductionAmount} />
          <ApplyAmountField isDetail label="实付金额" value={data.isAdvanceDeductionActualAmount} {...limits} />
        </>
      )}
    </>
  );
}

/** What the amount rests on. */
function Grounds({ data }: Part) {
  const { reconciliationContractList: sheets, laborWageSettlements: wages, contractId: id, category } = data;
  return (
    <>
      <PayDetailRow title="结算方式" content={data.isAdvanceText} />
      {data.isAdvance === ON_BEHALF && <PayDetailRow title="委托供应商" content={data.entrustSupplierName} />}
      {sheets?.length ? (
        <PayDetailRow
          title="对应结算单"
          content={`${formatNumber(data.reconciliationContractAmount ?? sumOf(sheets, 'payableAmount'))} 元`}
          onPress={() => navigate('StatementDetail', { initData: sheets })}
        />
      ) : null}
      {wages?.length ? (
        <PayDetailRow
          title="对应工资结算单"
          content={`${formatNumber(sumOf(wages, 'settlementWages'))} 元`}
          onPress={() => navigate('StatementSalaryDetail', { initData: wages })}
        />
      ) : null}
      <PayDetailRow title="发票情况" content={data.hasInvoiceText} />
      {id && id !== '无' ? (
        <PayDetailRow
          title="合同名称"
          onPress={() => navigate('ContractDetail', { id, category: category ?? undefined })}
        >
          <Text style={styles.contract}>
            {data.isLitigation === 1 && <Text style={styles.litigation}>存在诉讼 </Text>}
            {data.contractName || '-'}
          </Text>
        </PayDetailRow>
      ) : (
        <PayDetailRow title="合同名称" content="无" />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  view: { paddingHorizontal: spaces.m, paddingVertical: spaces.xs, backgroundColor: whiteColor },
  files: { paddingBottom: 0 },
  contract: { fontSize: 16, lineHeight: 22, textAlign: 'right', color: primaryColor },
  litigation: { fontSize: 14, color: excessColor },
});
