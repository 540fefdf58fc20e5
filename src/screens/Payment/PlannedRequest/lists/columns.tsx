import { StyleSheet, TouchableOpacity } from 'react-native';
import type { OnRow, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import { CountedTitle } from '~/screens/Payment/Plan/shared/CountedTitle';
import { MISSING } from '~/screens/Payment/Plan/shared/figures';
import type { PlannedSupplier } from '~/services/Payment/paymentPlan';
import type { PaymentRequest } from '~/services/Payment/paymentRequest';
import { amountColor, primaryColor } from '~/theme/colors';
import { DINProMediumFont, spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { PaymentRequestStatusLabel } from '../shared/PaymentRequestStatusLabel';

type Counted = { total: number };

export const listTable = { ...quietTable, rowHeight: 56 };

const inset = { style: { paddingLeft: spaces.edge }, titleStyle: { paddingLeft: spaces.edge } };

const supplier = (name: string, list: Counted, width: number): TableColumn => ({
  ...inset,
  title: () => <CountedTitle name={name} list={list} />,
  dataIndex: 'supplierName',
  width,
  fixed: true,
});

const amount = (title: string, dataIndex: string, missing = MISSING): TableColumn => ({
  title,
  dataIndex,
  width: 110,
  align: 'flex-end',
  render: (value) => <Text style={styles.amount}>{formatNumber(value, undefined, missing)}</Text>,
});

const Link = ({ text, onPress }: { text: string | number; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="link">
    <Text style={styles.linkText}>{text}</Text>
  </TouchableOpacity>
);

export const plannedColumns = (list: Counted): TableColumn<PlannedSupplier>[] => [
  supplier('供应商名称', list, 150),
  amount('本月排款金额', 'planAmount', '0'),
  {
    title: '操作',
    dataIndex: 'id',
    align: 'center',
    render: (id, { supplierId, supplierName, planAmount }) => (
      <Link
        text="付款申请"
        onPress={() => navigate('PaymentRequestCreate', { id, supplierId, supplierName, planAmount })}
      />
    ),
  },
];

const contract = { title: '合同名称', dataIndex: 'contractName', width: 150 };
const applicant = [
  { ...inset, title: '申请人', dataIndex: 'applyUserName', width: 85 },
  { title: '申请日期', dataIndex: 'applyTime', width: 120 },
];

export const requestColumns = (list: Counted): TableColumn<PaymentRequest>[] => [
  supplier('收款方名称', list, 158),
  contract,
  {
    title: '结算单',
    dataIndex: 'reconciliationContractList',
    width: 70,
    align: 'center',
    render: (initData) =>
      initData?.length ? (
        <Link text={initData.length} onPress={() => navigate('StatementDetail', { initData })} />
      ) : null,
  },
  amount('申请金额', 'applyAmount'),
  ...applicant,
  {
    title: '状态',
    dataIndex: 'auditStatus',
    width: 110,
    render: (status) => <PaymentRequestStatusLabel status={status} />,
  },
];

const isBatch = (request: PaymentRequest) => Boolean(Number(request.isBatch));

export const foundRequestColumns = (list: Counted): TableColumn<PaymentRequest>[] => [
  supplier('收款方名称', list, 158),
  contract,
  amount('申请金额', 'applyAmount'),
  { ...inset, title: '类型', width: 135, render: (_, request) => (isBatch(request) ? '批量付款申请' : '付款申请') },
  ...applicant,
  { title: '状态', dataIndex: 'auditStatusText', width: 110 },
];

export const opensRequest: OnRow<PaymentRequest> = (request) => {
  const id = isBatch(request) ? request.applyUuid : request.id;
  return id
    ? { onPress: () => navigate(isBatch(request) ? 'PaymentRequestDetails' : 'PaymentRequestDetail', { id }) }
    : null;
};

const styles = StyleSheet.create({
  amount: { fontSize: 16, fontFamily: DINProMediumFont, color: amountColor },
  link: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: 14, color: primaryColor },
});
