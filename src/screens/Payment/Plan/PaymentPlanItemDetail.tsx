import Building2 from 'lucide-react-native/icons/building-2';
import FileText from 'lucide-react-native/icons/file-text';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PaymentPlanItemInfo, PlanAmountLog } from '~/services/Payment/paymentPlan';
import { useStores } from '~/stores/useStores';
import { amountColor, dividerColor, linkColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { PlanAmountModal } from './PlanAmountModal';
import { PlanInfoRow } from './PlanInfoRow';
import { isOn } from './rules';
import { BluePage, quietTable } from './shared/BluePage';
import { ratioText, yuan } from './shared/figures';

export default function PaymentPlanItemDetail({ route }: ScreenProps<'PaymentPlanItemDetail'>) {
  const { itemId, isEditable } = route.params;
  const { paymentPlanStore } = useStores();
  const { data, loading, reload } = useLoaded(() => paymentPlanStore.paymentPlanItemDetail({ itemId }), itemId);
  return (
    <BluePage>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => <Item itemId={itemId} item={data ?? {}} isEditable={isOn(isEditable)} />}
      </LoadState>
    </BluePage>
  );
}

function Item({ itemId, item, isEditable }: { itemId: string; item: PaymentPlanItemInfo; isEditable: boolean }) {
  const { paymentPlanStore } = useStores();
  const [amount, setAmount] = useState<unknown>(item.planAmount);
  const [isOpen, setOpen] = useState(false);
  // The new amount shows at once, and goes again if the service refuses it.
  const [, run] = useRunning(() => setAmount(amount));

  const change = (updateAmount: string) =>
    run(async () => {
      setAmount(updateAmount);
      await paymentPlanStore.fetchPaymentPlanItemChange({ itemId, updateAmount });
      Toast.show('排款额提交成功');
    });

  return (
    <>
      <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.page}>
        <Supplier item={item} />
        <SectionGap />
        <AccentSectionHeader label="结算概况" isBottomBorder={false} />
        <PlanInfoRow
          title="本月排款金额"
          content={yuan(amount)}
          contextStyle={styles.amount}
          afterContent={isEditable && <Pencil size={16} color={linkColor} />}
          onPress={isEditable ? () => setOpen(true) : undefined}
        />
        <PlanInfoRow title="累计结算额" content={yuan(item.accumulateSettlementAmount)} />
        <PlanInfoRow title="累计结算应付款" content={yuan(item.accumulateContractAmount)} />
        <PlanInfoRow title="累计已付款" content={yuan(item.accumulatePaymentAmount)} />
        <PlanInfoRow title="结算支付比例" content={ratioText(item.paymentRatio)} />
        <PlanInfoRow title="结算未付款" content={yuan(item.settlementBalanceAmount)} />
        <PlanInfoRow title="结算应付余额" content={yuan(item.contractBalanceAmount)} />
        <SectionGap />
        <AccentSectionHeader label="排款修改记录" isBottomBorder={false} />
        <DataTable {...quietTable} columns={logColumns} dataSource={item.logList} scrollX={false} />
      </ScrollView>
      <PlanAmountModal
        visible={isOpen}
        data={item.contractBalanceAmount}
        onChange={change}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

function Supplier({ item }: { item: PaymentPlanItemInfo }) {
  const { mainContractId: id, mainContractName, category, contractPaymentDesc: paymentCondition } = item;
  return (
    <>
      <PlanInfoRow title="供应商" content={item.supplierName || '无'} icon={Building2} style={styles.line} />
      <PlanInfoRow title="类型" content={item.supplierTypeText || '无'} style={styles.line} />
      <PlanInfoRow title="主营" content={item.mainProducts || '无'} style={styles.line} />
      <PlanInfoRow
        title="主合同"
        content={mainContractName || '无'}
        {...(mainContractName && { icon: FileText, contextStyle: styles.link })}
        isLitigation={isOn(item.isLitigation)}
        onPress={id ? () => navigate('ContractDetail', { id, category: category ?? undefined }) : undefined}
        style={styles.line}
      />
      <PlanInfoRow
        title="合同支付说明"
        content={paymentCondition ? '查看详情' : '无'}
        {...(paymentCondition && {
          contextStyle: styles.link,
          onPress: () => navigate('PaymentConditionDetail', { paymentCondition }),
        })}
      />
    </>
  );
}

const edge = { paddingLeft: spaces.m };

const logColumns: TableColumn<PlanAmountLog>[] = [
  { title: '修改时间', dataIndex: 'operateTime', style: edge, titleStyle: edge },
  { title: '修改金额', dataIndex: 'updateAmount', align: 'flex-end', render: yuan },
  { title: '修改人', dataIndex: 'operator', align: 'center' },
];

const styles = StyleSheet.create({
  page: { paddingBottom: 48 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  link: { color: linkColor },
  amount: { fontSize: fontSizes.title, fontFamily: DINProMediumFont, color: amountColor },
});
