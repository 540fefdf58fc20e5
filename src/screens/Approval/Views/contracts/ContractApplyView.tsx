import Phone from 'lucide-react-native/icons/phone';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadFailure } from '~/components/states/LoadFailure';
import { Text } from '~/components/text/Text';
import { contractCategories } from '~/services/Contract/contract';
import { MaterialBusinessType } from '~/services/Material/material';
import { primaryColor } from '~/theme/colors';
import { dial } from '~/utils/dial';
import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { InfoRow, Lines, TextBox } from '../parts/blocks';
import { column, figureColumn } from '../parts/columns';
import { findSubjectPath, useCostSubjects } from '../parts/costSubjects';
import { InfoRows } from '../parts/Items';
import { type Fields, hasRows, joined, type List, listOf, type Scalar, textOf, withUnit } from '../parts/values';
import { ApprovalSectionTitle } from '../shared/ApprovalSectionTitle';
import { ApprovalWarningBanner } from '../shared/ApprovalWarningBanner';
import { AttachmentPreviewList } from '../shared/AttachmentPreviewList';
import { ContractLists, type ContractListsRecord } from '../shared/ContractLists';

type Contact = Fields<'name' | 'phone'>;

interface ContractApplyRecord
  extends ContractListsRecord,
    Fields<
      | 'id'
      | 'categoryText'
      | 'contractName'
      | 'partyBUnit'
      | 'socialCreditCode'
      | 'openBank'
      | 'bankCardNo'
      | 'amountTaxIncluded'
      | 'amountTaxFree'
      | 'taxRate'
      | 'taxAmount'
      | 'earlyWarningRatio'
      | 'provisionalFunds'
      | 'provisionalValuation'
      | 'advancePayment'
      | 'advancePaymentRatio'
      | 'paymentMethod'
      | 'nature'
      | 'mainContractName'
      | 'costCategory'
      | 'projectMoney'
      | 'defaultClause'
    > {
  /** Contracts that have one are checked for exceptions. */
  template?: unknown;
  projectId?: string | null;
  replacementContract?: { contractNameList?: List<string> } | null;
  costCategoryInfo?: List<Fields<'subjectId' | 'amount'>>;
  partyAContactPersonList?: List<Contact>;
  partyBContactPersonList?: List<Contact>;
  contractAccessoryList?: List<UploadedFile>;
}

const { CONTRACT_SUB, CONTRACT_CLIENT } = contractCategories;
const partyLabels: Record<string, string> = { [CONTRACT_SUB]: '分包商', [CONTRACT_CLIENT]: '发包单位' };

const yuan = (amount: Scalar) => (amount ? withUnit(formatNumber(amount), '元') : '--');
const percent = (ratio: Scalar) => (ratio ? withUnit(ratio, '%') : '');
const currency = (amount: Scalar) => formatNumber(amount, '$0,0.00', '/');

/** A contract that waits to be signed. */
export default function ContractApplyView({ data }: { data: ContractApplyRecord }) {
  return (
    <>
      {data.template ? (
        <ApprovalWarningBanner businessType={MaterialBusinessType.CONTRACT_BUSINESS} businessId={data.id} />
      ) : null}
      <Block title="合同信息">
        <Terms data={data} />
      </Block>
      <CostCategories data={data} />
      <Block title="支付说明">
        <TextBox isTall text={data.projectMoney ?? '无'} />
      </Block>
      <Block title="违约说明">
        <TextBox isTall text={data.defaultClause ?? '无'} />
      </Block>
      <Block title="签署信息">
        <Contacts label="我方联系人" list={data.partyAContactPersonList} />
        <Contacts label="供应商联系人" list={data.partyBContactPersonList} />
      </Block>
      <ApprovalSectionTitle title="上传合同" />
      <AttachmentPreviewList list={data.contractAccessoryList} />
      <ContractLists contract={data} />
    </>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <ApprovalSectionTitle title={title} />
    {children}
    <SectionGap />
  </>
);

function Terms({ data }: { data: ContractApplyRecord }) {
  const party = partyLabels[textOf(data.category)] ?? '供应商';
  const isClient = data.category === CONTRACT_CLIENT;
  const account = [
    `社会统一代码：${data.socialCreditCode || '/'}`,
    `开户银行：${data.openBank || '/'}`,
    `银行账号：${data.bankCardNo || '/'}`,
  ];
  return (
    <>
      <InfoRows
        items={[
          ['合同类型', data.categoryText],
          ['合同名称', data.contractName],
          [party, data.partyBUnit],
          [`${party}信息`, account.join('\n')],
          ['含税金额', yuan(data.amountTaxIncluded)],
          ['不含税金额', yuan(data.amountTaxFree)],
          ['税率', percent(data.taxRate)],
          ['税额', data.taxAmount],
          ['暂列金', currency(data.provisionalFunds), isClient],
          ['暂估价', currency(data.provisionalValuation), isClient],
          ['预付款', joined([currency(data.advancePayment), percent(data.advancePaymentRatio)], ' '), isClient],
        ]}
      />
      {isClient && <TextBox isTall caption="付款方式" text={data.paymentMethod} />}
      <InfoRows
        items={[
          ['支付比例', percent(data.earlyWarningRatio)],
          ['主合同', data.mainContractName, data.nature === 2],
          ['主合同', data.replacementContract?.contractNameList, data.nature === 3],
        ]}
      />
    </>
  );
}

function CostCategories({ data }: { data: ContractApplyRecord }) {
  const { tree, loading, reload } = useCostSubjects(data.projectId);
  if (!listOf(data.costCategoryInfo).length) return null;
  const columns = [
    column('', 'position', 44, { align: 'center', render: (_, __, index) => index + 1 }),
    column('成本分类', 'subjectId', 180, { render: (id) => findSubjectPath(tree, id) }),
    figureColumn('合同金额', 'amount', 140, {
      render: (amount) => (data.costCategory === 1 ? yuan(data.amountTaxIncluded) : textOf(amount)),
    }),
  ];
  return (
    <Block title="成本分类">
      <Lines zebra columns={columns} rows={data.costCategoryInfo} />
      <LoadFailure of={{ loading, reload }} />
    </Block>
  );
}

const Contacts = ({ label, list }: { label: string; list: List<Contact> }) =>
  listOf(hasRows(list) ? list : null).map(({ name, phone }, index) => (
    <Fragment key={index}>
      <InfoRow label={label} value={name} />
      <InfoRow label="联系电话" onPress={phone ? () => dial(textOf(phone)) : undefined}>
        {phone ? (
          <View style={styles.phone}>
            <Phone size={15} color={primaryColor} />
            <Text style={styles.number}>{textOf(phone)}</Text>
          </View>
        ) : null}
      </InfoRow>
    </Fragment>
  ));

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { fontSize: 15, lineHeight: 21, color: primaryColor },
});
