import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionBar, type BarAction } from '~/components/controls/ActionBar';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { isIOS } from '~/native/platform';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { confirm } from '~/utils/feedback';
import { FundsDetailDialog } from './FundsDetailDialog';
import { planColumns, type SortKey } from './lineColumns';
import { PlanSummary } from './PlanSummary';
import type { PlanParams } from './routes';
import { isOn } from './rules';
import { BluePage, quietTable } from './shared/BluePage';
import { usePlanEditing } from './usePlanEditing';

const IOS_HEADER_HEIGHT = 44;

export default function PaymentPlanDetail({ route: { params } }: ScreenProps<'PaymentPlanDetail'>) {
  return <Plan key={params.planId} {...params} />;
}

const Plan = observer(function Plan({ planId, pageName, onRefresh, ...given }: PlanParams) {
  const { paymentPlanStore: store } = useStores();
  const lines = store.planDetailPageStore;
  const [flags, setFlags] = useState(given);
  const [sortKey, setSortKey] = useState<SortKey>('');
  const [showsFunds, setShowsFunds] = useState(false);
  const funds = useLoaded(() => store.paymentPlanFundsInfo({ planId }));
  const { edits, header, isEditing, setEditing, commit, hasTyped, askForTyped } = usePlanEditing(planId, lines);
  // Until then the store holds the lines of the plan that was open before.
  const hasOwnLines = useHasBeen(lines.params.planId === planId && !lines.initLoading) && lines.list.length > 0;

  const reload = () => Promise.all([funds.reload(), header.reload(), lines.refreshList().catch(() => {})]);
  useShownAgain(reload);
  // The list below shows the total, also of amounts that are saved on the screens above.
  useEffect(
    () =>
      reaction(
        () => store.savedAmounts,
        () => onRefresh?.(),
      ),
    [store, onRefresh],
  );

  useLeaveGuard(askForTyped, { mayHoldWork: hasTyped });

  const save = useSaving();
  const onSaved = () => {
    setFlags({});
    onRefresh?.();
  };
  const saveAmounts = async () => {
    if (edits.isEmpty) return setEditing(false);
    await commit(() => edits.asNumbers());
    funds.reload();
  };
  const submit = async () => {
    const labels = { cancel: '我再想想', confirm: '确认提交' };
    await confirm('提交后，审核员会接到审批提示， 您可以在对方审批前撤回。', '是否提交审批?', labels);
    const send = () => store.fetchPaymentPlanApproval({ planId });
    await save({ send, done: '发起审批成功', onSaved, next: () => navigate('PaymentPlanResult') });
  };
  const finish = () => save({ send: () => store.fetchPaymentPlanConfirm({ planId }), done: '已通过', onSaved });
  const planAgain = async () => {
    await confirm('重新发起审批,审批状态将发生改变', '温馨提示', { cancel: '我再想想', confirm: '确认' });
    const answer = await store.fetchAgainApproval({ id: planId });
    setFlags({ isEditable: 1, isApproval: answer?.isApproval });
    onRefresh?.();
    reload();
  };

  const isEditable = isOn(flags.isEditable);
  const actionsOf = (): BarAction[] => {
    if (isOn(flags.isAgain)) return [{ text: '重新排款', onPress: planAgain, isMain: false }];
    if (isEditing) return [{ text: '完成修改', onPress: saveAmounts }];
    if (!isEditable || !hasOwnLines) return [];
    return [
      { text: '调整金额', onPress: () => setEditing(true) },
      isOn(flags.isApproval) ? { text: '发起审批', onPress: submit } : { text: '完成', onPress: finish },
    ];
  };

  const onSearch = useStable(() => navigate('PaymentPlanDetailSearch', { ...flags, planId, pageName, onRefresh }));
  const { width } = useScreenSize();
  const headerHeight = useSafeAreaInsets().top + IOS_HEADER_HEIGHT;
  const columns = useMemo(
    () =>
      planColumns({ edits, isEditable, canEdit: isEditing }, width, {
        list: lines,
        sortKey,
        onSort: setSortKey,
        onSearch,
      }),
    [edits, isEditable, isEditing, width, lines, sortKey, onSearch],
  );
  const openItem = (itemId: string) =>
    navigate('PaymentPlanItemDetail', { itemId, pageName, isEditable: flags.isEditable });

  return (
    <KeyboardAvoidingView
      style={styles.page}
      behavior="padding"
      enabled={isIOS()}
      keyboardVerticalOffset={headerHeight}
    >
      <BluePage>
        <PlanSummary header={header} edits={edits} onShowFunds={() => setShowsFunds(true)} />
        <PagedListView
          {...quietTable}
          store={lines}
          params={{ planId, descs: sortKey }}
          columns={columns}
          rowHeight={56}
          onRefresh={header.reload}
          onRow={({ id }) => (isEditing ? null : { onPress: () => openItem(id) })}
        />
        <ActionBar actions={actionsOf()} />
        <FundsDetailDialog visible={showsFunds} funds={funds} onClose={() => setShowsFunds(false)} />
      </BluePage>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
