import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalProgress } from '~/screens/Approval/shared/ApprovalProgress';
import { ApprovalFormView } from '~/screens/Approval/Views/shared/ApprovalFormView';
import { useDetailsOnTheirWay } from '~/screens/Approval/Views/shared/detailsOnTheirWay';
import { ApprovalSuitType } from '~/services/workflow';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { ApprovalActionBar } from './detail/ApprovalActionBar';
import { ApprovalAssignmentList } from './detail/ApprovalAssignmentList';
import { ApprovalCommentList } from './detail/ApprovalCommentList';
import { ApprovalHeaderLine } from './detail/ApprovalHeaderLine';
import { CopyToList } from './detail/CopyToList';
import { Section } from './detail/Section';

/** The one screen on which any approval is read and acted on. */
export default observer(function ApprovalDetail({ route }: ScreenProps<'ApprovalDetail'>) {
  const { initProcessId, projectId, onDetailChanged } = route.params;
  const processId = initProcessId || route.params.processId || '';
  const { approvalDetailStore: store } = useStores();

  const detail = useLoaded(() => store.fetchApprovalDetail(processId, projectId), processId);
  const comments = useLoaded(() => store.fetchCommentList(processId), processId);
  const right = useLoaded(() => store.fetchProjectHasPermissio({ code: 'approve_urge' }), processId);
  const { missing, around } = useDetailsOnTheirWay();
  const [reloads, setReloads] = useState(0);
  const reload = () => {
    for (const one of [detail, comments, right]) one.reload();
    setReloads((count) => count + 1);
  };
  const onRefresh = useStable(() => {
    reload();
    onDetailChanged?.();
  });
  useShownAgain(() => {
    if (!store.needRefresh && store.processId === processId) return;
    store.setNeedRefresh(false);
    reload();
  });

  // The store's is newer after a transfer; while it holds another approval, this screen's own stays.
  const instance = detail.data && (store.instanceOf(processId) ?? detail.data);
  const failure = failureOf(store.processId === processId ? store.approvalDetailLoading : detail.loading);
  if (!instance?.header || failure) return <LoadState loading={failure ?? detail.loading} isGone onRefresh={reload} />;
  const { header } = instance;

  // The view of a call order brings a head of its own.
  const hasHead = instance.businessType !== ApprovalSuitType.CALLED_ORDER_APPLY;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <ScrollView contentContainerStyle={styles.content}>
        {hasHead && <ApprovalHeaderLine data={instance} />}
        <Section title={hasHead ? '审批明细' : undefined} isFlush>
          {around(<ApprovalFormView data={header} processId={processId} isFixed={Boolean(header.status)} />)}
        </Section>
        <Section title="审批进度">
          <ApprovalProgress flowItems={instance.approveUser} />
        </Section>
        <ApprovalAssignmentList processId={processId} version={reloads} />
        {comments.data?.length ? <ApprovalCommentList commentList={comments.data} /> : null}
        {instance.copySend?.length ? <CopyToList items={instance.copySend} /> : null}
      </ScrollView>
      <ApprovalActionBar
        key={processId}
        data={instance}
        processId={processId}
        isReadable={!missing}
        onRefresh={onRefresh}
        onRestarted={onDetailChanged}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: 20 } });
