import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { ApprovalSectionTitle } from '~/screens/Approval/Views/shared/ApprovalSectionTitle';
import {
  type ContactPersonLine,
  type ContractDetailRecord,
  ContractStatus,
  contractCategories,
} from '~/services/Contract/contract';
import { dividerColor, grayTextColor, normalColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { attachmentsOf, supplementsOf } from '../related';
import { DetailInfoRow, DetailLinkRow, DetailPhoneRow, DetailTotalRow } from './rows';

type Props = { contract: ContractDetailRecord };

export const ContractHeading = ({ contract }: Props) => (
  <View style={styles.heading}>
    <Text style={styles.name}>{contract.contractName}</Text>
    <Text style={styles.note}>
      {[contract.categoryText, contract.statusText, contract.contractNumber].filter(Boolean).join(' · ')}
    </Text>
  </View>
);

const unit = (figure: unknown, text: string) => (figure || figure === 0 ? `${figure}${text}` : undefined);
const yuan = (amount: unknown) => unit(formatNumber(amount), '元');

export function ContractInfo({ contract }: Props) {
  const isClient = contract.category === contractCategories.CONTRACT_CLIENT;
  const isSettled = contract.status === ContractStatus.SETTLED;
  const mainContract = contract.mainContractName || contract.replacementContract?.contractNameList?.join(',');
  return (
    <>
      <ApprovalSectionTitle title="合同信息" />
      <DetailInfoRow label="所属项目" value={contract.projectName} />
      <DetailInfoRow label="交易方" value={contract.partyBUnit} />
      <GivenRow label="开户银行" value={contract.openBank} />
      <GivenRow label="银行账号" value={contract.bankCardNo} />
      <GivenRow label="主合同" value={mainContract} />
      <DetailInfoRow label="签署日期" value={contract.signDate} />
      <DetailTotalRow label="含税金额" value={yuan(contract.amountTaxIncluded)} />
      <DetailInfoRow label="不含税金额" value={yuan(contract.amountTaxFree)} />
      <DetailInfoRow label="税率" value={unit(contract.taxRate, '%')} />
      <DetailInfoRow label="支付比例" value={unit(contract.earlyWarningRatio, '%')} />
      <GivenRow label={isSettled ? '结算金额' : '送审金额'} value={yuan(contract.submitAmount || null)} />
      {isClient && (
        <>
          <GivenRow label="暂列金" value={yuan(contract.provisionalFunds)} />
          <GivenRow label="暂估价" value={yuan(contract.provisionalValuation)} />
          <GivenRow label="预付款" value={yuan(contract.advancePayment)} />
          <GivenRow label="预付款比例" value={unit(contract.advancePaymentRatio, '%')} />
          <Clause label="付款方式" text={contract.paymentMethod} />
        </>
      )}
      <Clause label="支付说明" text={contract.projectMoney} />
      <Clause label="违约说明" text={contract.defaultClause} />
      <Contacts label="我方联系人" list={contract.partyAContactPersonList} />
      <Contacts label={isClient ? '甲方联系人' : '供应商联系人'} list={contract.partyBContactPersonList} />
      <SectionGap />
    </>
  );
}

const GivenRow = ({ label, value }: { label: string; value?: string | null }) =>
  value ? <DetailInfoRow label={label} value={value} /> : null;

const Clause = ({ label, text }: { label: string; text?: string | null }) =>
  text ? (
    <View style={styles.clause}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.note} selectable>
        {text}
      </Text>
    </View>
  ) : null;

const Contacts = ({ label, list }: { label: string; list?: readonly ContactPersonLine[] | null }) =>
  list
    ?.filter((one) => one?.name)
    .map(({ name, phone }, index) => (
      <Fragment key={index}>
        <DetailInfoRow label={label} value={name} />
        <DetailPhoneRow label="联系电话" value={phone} />
      </Fragment>
    ));

/** The ways to what belongs to a contract. They push: the same screens may be open for another contract. */
export function ContractLinks({ contract, onChanged }: Props & { onChanged: () => void }) {
  const items = attachmentsOf(contract);
  const lists = [
    { title: '补充合同', pageType: 1, count: supplementsOf(contract).length },
    { title: '历史合同', pageType: 0, count: contract.historyContractsList?.length },
  ];
  return (
    <>
      {items.length > 0 && (
        <DetailLinkRow
          label="合同附件"
          value={`${items.length}个`}
          onPress={() => push('ContractAttachments', { items })}
        />
      )}
      {lists.map(({ count, ...list }) =>
        count ? (
          <DetailLinkRow
            key={list.title}
            label={list.title}
            value={`${count}份`}
            onPress={() => push('HistoryContract', { ...list, contract, onRefresh: onChanged })}
          />
        ) : null,
      )}
      <DetailLinkRow label="操作记录" onPress={() => push('ContractOperationRecord', { contract })} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4, padding: 16 },
  name: { fontSize: 20, fontWeight: 'bold' },
  note: { fontSize: 15, lineHeight: 22, color: grayTextColor },
  label: { fontSize: 17, color: normalColor },
  clause: {
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
});
