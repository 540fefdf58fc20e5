import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { PagedListView } from '~/components/lists/PagedListView';
import { LoadFailure } from '~/components/states/LoadFailure';
import { LoadState } from '~/components/states/LoadState';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { LoadingFlag } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { PaymentPlan } from '~/services/Payment/paymentPlan';
import { useStores } from '~/stores/useStores';
import { amountColor, containerBackgroundColor, grayTextColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import { alert, Cancelled, confirm } from '~/utils/feedback';
import { PlanInfoRow } from './PlanInfoRow';
import { PlanStatusTag } from './PlanStatusTag';
import { creationRuleOf, isOn, pageNameOf, yearAbove } from './rules';
import { BluePage, quietTable } from './shared/BluePage';
import { dateText, money } from './shared/figures';

export default function PaymentPlanList() {
  const { paymentPlanStore: store } = useStores();
  const here = useHere();
  const {
    data: creation,
    isLoaded,
    loading,
    reload,
  } = useLoaded(async () => {
    const rule = await here(store.fetchIsAddPlan());
    if (rule?.isAdd === 0) alert('请联系财务设置排款周期,财务设置排款周期后才能开启排款计划');
    return rule;
  });
  const [adding, setAdding] = useState<LoadingFlag>(0);
  const [, run] = useRunning((error) => setAdding(error instanceof Cancelled ? 0 : error));

  const add = async () => {
    await confirm('确定生成新的排款计划？');
    setAdding(1);
    const result = await here(store.fetchAddPlan());
    // The list loads as it comes back.
    setAdding(0);
    alert(result?.tips || (String(result?.isSuccess) === 'true' ? '新增成功' : '新增失败，请稍后重试'));
  };
  const onRefresh = () => store.planPageStore.refreshList().catch(() => {});
  const open = (plan: PaymentPlan) => {
    const { id: planId, isEditable, isAgain, isApproval } = plan;
    navigate('PaymentPlanDetail', { planId, isEditable, isAgain, isApproval, pageName: pageNameOf(plan), onRefresh });
  };

  return (
    <BluePage>
      {adding ? (
        <LoadState loading={adding} onRefresh={() => setAdding(0)} />
      ) : (
        <>
          {creation?.isAdd === 2 && <PlanInfoRow title={creationRuleOf(creation)} titleTextColor={grayTextColor} />}
          <PagedListView
            {...quietTable}
            store={store.planPageStore}
            columns={columns}
            scrollX={false}
            groupRender={yearBand}
            onRefresh={isLoaded ? undefined : reload}
            onRow={(plan) => ({ onPress: () => open(plan) })}
          />
          <LoadFailure of={{ loading, reload }} />
          {creation?.isAdd === 1 && <FooterButton text="新增排款计划" onPress={() => run(add)} />}
        </>
      )}
    </BluePage>
  );
}

function yearBand(_: PaymentPlan, index: number, plans: readonly PaymentPlan[]) {
  const year = yearAbove(plans, index);
  return year ? <Text style={styles.band}>{year}</Text> : null;
}

const PlanTotal = ({ plan }: { plan: PaymentPlan }) => (
  <>
    <Text style={styles.amount}>{money(plan.summaryAmount)}</Text>
    {isOn(plan.isEditable) && (
      <Text style={styles.changed}>
        {plan.operator}
        {dateText(plan.operateTime, 'MM.DD HH:mm')}更新
      </Text>
    )}
  </>
);

const first = { paddingLeft: spaces.edge, minHeight: 48 };
const last = { paddingLeft: spaces.m };

const columns: TableColumn<PaymentPlan>[] = [
  {
    title: '日期',
    dataIndex: 'date',
    width: 90,
    style: first,
    titleStyle: { paddingLeft: spaces.edge },
    render: (date) => dateText(date, 'MM月DD日'),
  },
  { title: '排款金额', dataIndex: 'summaryAmount', align: 'flex-end', render: (_, plan) => <PlanTotal plan={plan} /> },
  {
    title: '状态',
    dataIndex: 'status',
    width: 96,
    style: last,
    titleStyle: last,
    render: (status, { statusText }) => <PlanStatusTag type={status} typeText={statusText} />,
  },
];

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
    fontSize: fontSizes.note,
    fontWeight: 'bold',
    color: grayTextColor,
    backgroundColor: containerBackgroundColor,
  },
  amount: { fontSize: 16, fontFamily: DINProMediumFont, color: amountColor },
  changed: { fontSize: fontSizes.small, color: grayTextColor, textAlign: 'right' },
});
