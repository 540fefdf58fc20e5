import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { RoundedAvatar } from '~/components/media/Avatar';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ProgressSection } from '~/screens/Approval/Views/shared/ProgressSection';
import { approvalDetail } from '~/services/Approval/approval';
import type { PayRequest } from '~/services/Payment/payRequest';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { PayRequestStatusBadge } from './badges';
import PayRequestInfo from './shared/PayRequestInfo';
import { isChangeable, REJECTED } from './vocabulary';

/** A saved request with its approval; until that has started, or once it was rejected, it can be worked on. */
export default function PayRequestDetail({ route: { params }, navigation }: ScreenProps<'PayRequestDetail'>) {
  const { id } = params;
  const { paymentRequestStore } = useStores();
  const loaded = useLoaded(() => paymentRequestStore.fetchPayRequestDetail({ id }), id);
  const request = loaded.data;
  const processId = request?.processId ?? undefined;
  const approval = useLoaded(async () => (processId ? approvalDetail({ processId }) : null), processId);
  const mayChange = !!request && isChangeable(request);
  // While it reloads, or failed to, the request may have moved on: its buttons would offer a step twice.
  const isCurrent = loaded.loading === 0;

  const onRefresh = () => {
    loaded.reload();
    approval.reload();
    params.onRefresh?.();
  };
  // Its approval and its purchase orders lead to a second detail of it, which doesn't report back.
  useShownAgain(() => loaded.loading !== 1 && onRefresh());
  const save = useSaving();
  const remove = () =>
    save({
      question: '确定删除申请单?',
      isDanger: true,
      send: () => paymentRequestStore.fetchPayRequestDelete({ id }),
      onSaved: params.onRefresh,
    });
  useHeaderButton(mayChange && isCurrent && '删除', remove, { color: dangerColor });

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (!request || isEmptyRecord(request)) return <GoneView />;

  // A second tap would leave a second screen to send from under the first.
  const change = {
    text: '修改',
    onPress: () => navigation.isFocused() && push('PayRequestCreate', { id, type: Number(request.type), onRefresh }),
  };
  const submit = () => navigation.isFocused() && push('PayRequestDetailApproval', { data: request, id, onRefresh });
  const actions =
    request.auditStatus === REJECTED
      ? [{ text: '重新发起审批', onPress: submit }, change]
      : [change, { text: '发起审批', onPress: submit }];
  const flowItems = approval.data?.approveUser;

  return (
    <View style={styles.page}>
      <ScrollView>
        <RequestHeader request={request} />
        <SectionGap />
        <PayRequestInfo value={request} />
        {flowItems?.length ? (
          <>
            <SectionGap />
            <ProgressSection
              flowItems={flowItems}
              onOpen={mayChange ? undefined : () => push('ApprovalDetail', { processId, onDetailChanged: onRefresh })}
            />
          </>
        ) : (
          processId && <RetryLine loading={approval.loading} onRetry={approval.reload} />
        )}
      </ScrollView>
      {failureOf(loaded.loading) ? (
        <RetryLine loading={loaded.loading} onRetry={loaded.reload} />
      ) : (
        mayChange && <ActionBar actions={actions} disabled={!isCurrent} />
      )}
    </View>
  );
}

const RequestHeader = ({ request }: { request: PayRequest }) => (
  <View style={styles.header}>
    <RoundedAvatar isAvatar src={request.avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Text style={styles.title}>{`${request.applyUserName ?? ''}发起的付款申请`}</Text>
        <PayRequestStatusBadge status={request.auditStatus} />
      </View>
      <Text style={styles.note}>{`申请支付${formatNumber(request.applyAmount, undefined, '-')}元`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  header: { flexDirection: 'row', alignItems: 'center', gap: spaces.edge, minHeight: 72, padding: spaces.edge },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  note: { fontSize: 14, color: grayTextColor },
});
