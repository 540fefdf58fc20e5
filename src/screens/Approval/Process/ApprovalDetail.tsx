import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRight } from '~/components/hooks/useRight';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalProgress } from '~/screens/Approval/shared/ApprovalProgress';
import { ApprovalFormView } from '~/screens/Approval/Views/shared/ApprovalFormView';
import { useDetailsOnTheirWay } from '~/screens/Approval/Views/shared/detailsOnTheirWay';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { ApprovalActionBar } from './detail/ApprovalActionBar';
import { ApprovalAssignmentList } from './detail/ApprovalAssignmentList';
import { ApprovalCommentList } from './detail/ApprovalCommentList';
import { ApprovalHeaderLine } from './detail/ApprovalHeaderLine';
import { CopyToList } from './detail/CopyToList';
import { Section } from './detail/Section';

/** The one screen on which any approval is read and acted on. */
export default function ApprovalDetail({ route }: ScreenProps<'ApprovalDetail'>) {
  const { initProcessId, projectId, onDetailChanged } = route.params;
  const processId = initProcessId || route.params.processId || '';
  const { approvalDetailStore: store, homeStore } = useStores();

  const detail = useLoaded(() => store.fetchApprovalDetail(processId), processId);
  const comments = useLoaded(() => store.fetchCommentList(processId), processId);
  const mayAssign = useRight('approve_urge', null);
  const instance = detail.data;
  const business = useLoaded(
    async () => (instance ? store.getBusinessDetail(processId, projectId, instance) : {}),
    processId,
  );
  // What belongs to the approval may have changed with it.
  const loadBusiness = business.reload;
  useLayoutEffect(() => {
    if (instance) loadBusiness();
  }, [instance, loadBusiness]);
  const { missing, unavailable, around } = useDetailsOnTheirWay();
  const [reloads, setReloads] = useState(0);
  const reload = () => {
    for (const one of [detail, comments]) one.reload();
    setReloads((count) => count + 1);
  };
  const onRefresh = useStable(() => {
    reload();
    onDetailChanged?.();
  });
  // It may have been decided in what was open above.
  useShownAgain(() => homeStore.needRefresh && reload());

  // What was typed in the dialogs at the foot outlives a reload that fails.
  if (!instance?.header) return <LoadState loading={detail.loading} isGone onRefresh={reload} />;
  const { header } = instance;

  // The view of a call order brings a head of its own.
  const hasHead = instance.businessType !== ApprovalSuitType.CALLED_ORDER_APPLY;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <ScrollView contentContainerStyle={styles.content}>
        {hasHead && <ApprovalHeaderLine data={instance} />}
        <Section title={hasHead ? '审批明细' : undefined} isFlush>
          {around(
            <ApprovalFormView data={{ ...header, business }} processId={processId} isFixed={Boolean(header.status)} />,
          )}
        </Section>
        <Section title="审批进度">
          <ApprovalProgress flowItems={instance.approveUser} />
        </Section>
        <ApprovalAssignmentList processId={processId} version={reloads} />
        {comments.data?.length ? <ApprovalCommentList commentList={comments.data} /> : null}
        {failureOf(comments.loading) && (
          <Section title={comments.data?.length ? undefined : '评论区'}>
            <RetryLine loading={comments.loading} onRetry={comments.reload} />
          </Section>
        )}
        {instance.copySend?.length ? <CopyToList items={instance.copySend} /> : null}
      </ScrollView>
      <ApprovalActionBar
        key={processId}
        data={instance}
        processId={processId}
        business={business}
        mayAssign={mayAssign}
        isReadable={!missing}
        isIncomplete={unavailable > 0}
        loading={detail.loading}
        reload={reload}
        onRefresh={onRefresh}
        onRestarted={onDetailChanged}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: 20 } });
