import { useRef, useState } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { MoreActionSheet } from '~/components/dialogs/MoreActionSheet';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss, UNSAVED } from '~/components/hooks/useUnsavedWork';
import { push, replaceScreen } from '~/navigation/navigate';
import {
  type RectifyReply,
  RectifyReplyModal,
  type RectifyReplyModalProps,
} from '~/screens/SiteCircle/shared/RectifyReplyModal';
import type { RectificationForm } from '~/services/Safety/rectify';
import { useStores } from '~/stores/useStores';
import { refuse, Toast } from '~/utils/feedback';
import { footerOf, type Operation, operations } from './operations';
import { RectifyApprovalDialog } from './RectifyApprovalDialog';

interface OrderActionsProps {
  routeKey: string;
  order: RectificationForm;
  /** After each change. */
  reload: () => Promise<unknown>;
  onRefresh?: () => unknown;
  /** While the order is read anew, what it allowed before may be over. */
  disabled: boolean;
}

interface Writing {
  kind: 'reply' | 'edit' | 'reject';
  start: RectifyReplyModalProps['defaultValue'];
}

/** The foot of an order's screen: its operations, and the sheets and questions that they open. */
export function OrderActions({ routeKey, order, reload, onRefresh, disabled }: OrderActionsProps) {
  const { id } = order;
  const { rectifyStore } = useStores();
  const [open, setOpen] = useState<Operation | 'more'>();
  // The same until it is sent or about something else, so that a sheet closed by mistake opens as it was.
  const [writing, setWriting] = useState<Writing>();
  const isUnsent = useRef(false);
  useLeaveGuard(() => isUnsent.current && confirmLoss(), { mayHoldWork: () => isUnsent.current });
  const [, run] = useRunning();
  const { buttons, more } = footerOf(order.buttonTypes);
  const hint = writing?.kind === 'reject' ? '请输入理由' : '请输入整改回复';
  const close = () => setOpen(undefined);

  const write = async (kind: Writing['kind']) => {
    if (kind === writing?.kind) return setOpen(kind);
    // There is one sheet: what was typed in it for something else would be gone.
    if (isUnsent.current) await confirmLoss(UNSAVED);
    isUnsent.current = false;
    const earlier = kind === 'edit' && order.message?.find(({ messageType }) => messageType === 'reply');
    setWriting({
      kind,
      start: earlier
        ? { content: earlier.message, pictures: earlier.photos }
        : { quickContent: kind === 'reject' ? ['不达标', '重新整改'] : undefined },
    });
    setOpen(kind);
  };

  const start = (operation: Operation) => {
    close();
    if (operation === 'restart') {
      // This screen is gone by the time the new order is sent.
      const isSelectProject = !order.projectId && !order.projectName;
      replaceScreen(routeKey, 'RectifyProjectCreate', { syncData: order, isSelectProject, doRefresh: onRefresh });
    } else if (operation === 'processDetail') {
      if (order.processId) push('ApprovalDetail', { processId: order.processId, onDetailChanged: reload });
      else Toast.show('暂无审批进度');
    } else if (operation === 'reply' || operation === 'edit' || operation === 'reject') {
      void run(() => write(operation));
    } else setOpen(operation);
  };

  const send = async ({ content: message, pictures: photos }: RectifyReply) => {
    if (!message?.trim() && !photos?.length) refuse(hint);
    if (writing?.kind === 'edit') {
      await rectifyStore.fetchRectificationFormMessageEdit({ id, messageType: 'reply', message, photos });
    } else {
      const messageType = writing?.kind ?? 'reply';
      await rectifyStore.fetchRectificationFormMessage({ id, messageType, message, photos });
    }
    isUnsent.current = false;
    close();
    setWriting(undefined);
    await reload();
  };
  const accept = async (isRemembered: boolean) => {
    close();
    const notShow = order.notShow === 0 && isRemembered ? 1 : 0;
    await rectifyStore.fetchRectificationFormMessage({ id, messageType: 'approval', notShow });
    Toast.show('整改已通过');
    await reload();
  };
  const finish = async () => {
    close();
    await rectifyStore.fetchCloseRectificationForm({ id });
    Toast.show('整改已关闭');
    await reload();
  };

  return (
    <>
      <ActionBar
        disabled={disabled}
        actions={[
          more.length > 0 && { text: '更多', isMain: false, onPress: () => setOpen('more') },
          ...buttons.map((code) => ({
            text: operations[code].label,
            isMain: operations[code].isMain,
            onPress: () => start(code),
          })),
        ]}
      />
      <MoreActionSheet
        visible={open === 'more'}
        onCancel={close}
        buttonList={more.map((code) => ({
          value: code,
          label: operations[code].label,
          color: operations[code].isMain ? undefined : '#1677FF',
          onPress: () => start(code),
        }))}
      />
      <RectifyReplyModal
        visible={Boolean(writing) && open === writing?.kind}
        defaultValue={writing?.start}
        placeholder={hint}
        onCancel={close}
        onEdit={() => {
          isUnsent.current = true;
        }}
        onConfirm={send}
      />
      {open === 'approval' && (
        <ConfirmDialog
          visible
          title="确定整改通过吗？"
          rightText="确定"
          checkContent={order.notShow === 0 ? '记住本次操作，本月内不再询问' : undefined}
          onClose={close}
          onLeftClick={close}
          onRightClick={(isTicked) => void run(() => accept(isTicked))}
        />
      )}
      <ConfirmDialog
        visible={open === 'close'}
        title="确定关闭整改吗？"
        rightText="关闭"
        onClose={close}
        onLeftClick={close}
        onRightClick={() => void run(finish)}
      />
      {order.buttonTypes?.includes('processStart') && (
        <RectifyApprovalDialog order={order} visible={open === 'processStart'} onClose={close} onSent={reload} />
      )}
    </>
  );
}
