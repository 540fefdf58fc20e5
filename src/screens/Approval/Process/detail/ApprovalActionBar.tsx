import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import type { InputDialogRef } from '~/components/dialogs/InputDialog';
import type { Loaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import { navigate, push, replaceScreen } from '~/navigation/navigate';
import { ApprovalFooterBar } from '~/screens/Approval/shared/ApprovalFooterBar';
import { DarkPopoverMenu } from '~/screens/Approval/shared/DarkPopoverMenu';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { CallMaterialApprovalHelper } from '~/screens/Procurement/CallMaterial/shared/CallMaterialApprovalHelper';
import { type ApprovalInstance, ApprovalStatusEnum, ApprovalSuitType } from '~/services/Approval/approval';
import type { BusinessDetail } from '~/stores/Approval/ApprovalDetailStore';
import { useStores } from '~/stores/useStores';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { alert, confirm, Toast } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { quietly } from '~/utils/quietly';
import { askSignature } from './askSignature';
import { type ButtonKey, buttons, buttonsOf } from './buttons';
import { OpinionDialog } from './OpinionDialog';
import { PiecemealApprovalFooter } from './PiecemealApprovalFooter';
import { type Destination, reinitiationOf } from './reinitiation';

const { SUCCESS, FAILED, CANCELED } = ApprovalStatusEnum;

const decisions: readonly ButtonKey[] = ['RejectButton', 'AcceptButton'];

const moreActions = [
  { value: 'Organization', label: '转审' },
  { value: 'Comment', label: '评论' },
];

const confirmUnseen = () =>
  confirm('该审批有明细在这里无法显示，您还没有看到全部内容。确定继续吗？', undefined, { confirm: '继续审批' });

interface ApprovalActionBarProps {
  data: ApprovalInstance;
  processId: string;
  /** What the service keeps beside the approval. */
  business: Loaded<BusinessDetail>;
  mayAssign?: boolean;
  /** Of the approval itself: until it has come anew, the buttons of a moment ago may no longer apply. */
  loading: LoadingFlag;
  reload: () => void;
  /** Reloads the screen and tells its caller. */
  onRefresh: () => void;
  /** Whether the person can see what they decide on. */
  isReadable: boolean;
  /** Whether some of it can't be shown here, so that agreeing to it takes a second thought. */
  isIncomplete: boolean;
  /** For the list or record behind this screen, which the new approval changes. */
  onRestarted?: () => unknown;
}

/** The foot of an approval: what the viewer can do with it. */
export function ApprovalActionBar({
  data,
  processId,
  business,
  mayAssign,
  loading,
  reload,
  onRefresh,
  isReadable,
  isIncomplete,
  onRestarted,
}: ApprovalActionBarProps) {
  const root = useStores();
  const store = root.approvalDetailStore;
  const { key: screenKey } = useRoute();
  // The service refuses what no longer applies, such as when a colleague was quicker.
  const [, run] = useRunning((error) => 'code' in error && error.code !== undefined && reload());
  const acceptDialog = useRef<InputDialogRef>(null);
  const rejectDialog = useRef<InputDialogRef>(null);
  const transferDialog = useRef<InputDialogRef>(null);
  const [target, setTarget] = useState<PickedPerson>();
  const [isUrging, setUrging] = useState(false);

  const comment = () => navigate('Comment', { processId, onRefresh });
  const assign = () => navigate('TaskAssignment', { processId, onRefresh });
  const accept = async (opinion: string) => {
    await store.handleApproval(SUCCESS, processId, opinion, data.needSign ? await askSignature() : undefined);
    Toast.show('审批成功');
    onRefresh();
  };
  const reject = (reason: string) => store.handleApproval(FAILED, processId, reason).then(onRefresh);
  const revoke = () => run(() => store.handleApprovalWithDialogConfirm(CANCELED, processId).then(onRefresh));
  const pickTarget = () =>
    navigate('Organization', {
      multi: false,
      // Answers nothing: given a promise, the picker would stay above the dialog.
      confirm: ([person]) => {
        setTarget(person);
        if (person) transferDialog.current?.show();
      },
    });
  const transfer = async (comment: string) => {
    if (!target) return;
    await store.transformApproval({ processId, targetUserId: target.userId, comment });
    Toast.show('转审成功');
    reload();
  };
  const urge = () => {
    setUrging(false);
    run(() => store.approvalUrge({ processId }).then(() => Toast.show('消息发送成功')));
  };
  const reinitiate = async ([name, params]: Destination) => {
    if (name === 'ApprovalApply') return push(name, params);
    const project = data.header?.inputData?.project;
    if (project && !isSameId(project.projectId, await root.getProjectId())) alert('当前项目不一致，请切换后项目再发起');
    else replaceScreen(screenKey, name, params);
  };

  const askOpinion = () => void acceptDialog.current?.show();

  const again = reinitiationOf(data, onRestarted);
  const keys = buttonsOf(data, {
    orgName: root.orgName,
    mayAssign,
    canReinitiate: Boolean(again),
  });
  const actions: Record<Exclude<ButtonKey, 'MoreButton'>, () => unknown> = {
    CommentButton: comment,
    RejectButton: () => rejectDialog.current?.show(),
    AcceptButton: () => (isIncomplete ? quietly(confirmUnseen().then(askOpinion)) : askOpinion()),
    CancelButton: revoke,
    ResetButton: () => run(() => again && reinitiate(again)),
    AssignTaskButton: assign,
    UrgeButton: () => setUrging(true),
  };

  if (data.businessType === ApprovalSuitType.CALLED_ORDER_APPLY) {
    const order = business.data?.calledApprovalDetail;
    const items = CallMaterialApprovalHelper.getFooterButtonItems(data, order, comment, assign);
    if (items) return <ApprovalFooterBar items={items} />;
  }
  if (data.businessType === ApprovalSuitType.PIECEMEAL_ORDER && data.header?.status === SUCCESS) {
    const setting = business.data?.settingDetail;
    return (
      <>
        <RetryLine loading={failureOf(business.loading)} onRetry={business.reload} />
        <ApprovalFooterBar items={PiecemealApprovalFooter.getFooterButtonItems(data, setting, comment)} />
      </>
    );
  }
  if (!keys.length) return null;

  const failure = failureOf(loading);
  return (
    <SafeAreaView edges={['bottom']} style={styles.foot}>
      <RetryLine loading={failure} onRetry={reload} />
      <View style={styles.buttons}>
        {(failure ? [] : keys).map((key) => (
          <View key={key} style={styles.cell}>
            {!isReadable && decisions.includes(key) ? null : key === 'MoreButton' ? (
              <DarkPopoverMenu
                placement="top"
                actions={moreActions}
                onSelect={(value) => (value === 'Comment' ? comment() : pickTarget())}
              >
                <Text style={styles.more}>{buttons[key].text}</Text>
              </DarkPopoverMenu>
            ) : (
              <Button block bordered={!buttons[key].isDark} disabled={loading === 1} onPress={actions[key]}>
                {buttons[key].text}
              </Button>
            )}
          </View>
        ))}
      </View>
      <OpinionDialog
        ref={acceptDialog}
        title="确认同意"
        placeholder="请输入审批意见"
        buttonOk={data.needSign ? '签名确定' : '确定'}
        run={run}
        send={accept}
      />
      <OpinionDialog ref={rejectDialog} title="驳回原因" placeholder="请输入驳回原因" run={run} send={reject} />
      <OpinionDialog
        ref={transferDialog}
        dataKey={target?.userId}
        title={`确认转交至 ${target?.orgName ?? target?.userName ?? ''}`}
        placeholder="请输入转审意见..."
        run={run}
        send={transfer}
      />
      <ConfirmDialog
        visible={isUrging}
        title="消息催办"
        content="发起催办，对当前审批节点的全部未处理人员"
        rightText="发送"
        leftTextStyle={styles.cancel}
        rightTextStyle={styles.send}
        onClose={() => setUrging(false)}
        onLeftClick={() => setUrging(false)}
        onRightClick={urge}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  foot: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor, backgroundColor: whiteColor },
  buttons: { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge },
  cell: { flex: 1 },
  more: {
    borderWidth: 1,
    borderRadius: 4,
    borderColor: primaryColor,
    fontSize: fontSizes.body,
    lineHeight: touchSize - 2,
    textAlign: 'center',
    color: primaryColor,
  },
  cancel: { color: normalColor },
  send: { color: primaryColor },
});
