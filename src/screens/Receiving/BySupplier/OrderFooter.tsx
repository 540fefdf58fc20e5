import { useState } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { useRunning } from '~/components/hooks/useRunning';
import { MaterialDeleteModal } from '~/screens/Material/shared/MaterialDeleteModal';

const yesOrNo = { cancelText: '否', okText: '是' };

const questions = {
  onDraft: { title: '存草稿', content: '是否将此次收料单存入草稿？', cancelText: '取消', okText: '确认' },
  onDelete: { title: '删除草稿', content: '是否将此草稿删除？', ...yesOrNo },
  onSubmit: { title: '提交', content: '是否结束收料？', ...yesOrNo },
};

type Step = keyof typeof questions;

interface OrderFooterProps {
  /** A submitted receipt is saved or left, without a question. */
  isSubmitted: boolean;
  onDraft: () => unknown;
  onSubmit: () => unknown;
  /** Only of a draft. */
  onDelete?: () => unknown;
  onExit: () => unknown;
}

/** The ways to end a receipt, each with its question. */
export function OrderFooter({ isSubmitted, ...steps }: OrderFooterProps) {
  // The texts stay while the dialog fades.
  const [{ step, visible }, setAsked] = useState<{ step: Step; visible: boolean }>({ step: 'onDraft', visible: false });
  const [, run] = useRunning();
  const ask = (next: Step) => () => setAsked({ step: next, visible: true });
  const close = () => setAsked((asked) => ({ ...asked, visible: false }));

  const actions = isSubmitted
    ? [
        { text: '取消', onPress: steps.onExit },
        { text: '保存', onPress: steps.onSubmit },
      ]
    : [
        { text: '存草稿', onPress: ask('onDraft') },
        ...(steps.onDelete ? [{ text: '删除草稿', isDanger: true, onPress: ask('onDelete') }] : []),
        { text: '结束收料', onPress: ask('onSubmit') },
      ];

  return (
    <>
      <ActionBar actions={actions} />
      <MaterialDeleteModal
        {...questions[step]}
        visible={visible}
        onClose={close}
        onCancel={close}
        onConfirm={() => {
          close();
          run(() => steps[step]?.());
        }}
      />
    </>
  );
}
