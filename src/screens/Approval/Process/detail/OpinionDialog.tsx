import type { Ref } from 'react';
import { InputDialog, type InputDialogProps, type InputDialogRef } from '~/components/dialogs/InputDialog';
import { Cancelled } from '~/utils/feedback';

interface OpinionDialogProps extends Omit<InputDialogProps, 'onConfirm' | 'defaultValue'> {
  ref: Ref<InputDialogRef>;
  /** Runs one operation of the approval at a time. */
  run: (operation: () => Promise<unknown>) => Promise<unknown>;
  send: (opinion: string) => Promise<unknown>;
}

/** Asks for an opinion and sends it. One that couldn't be sent is there again the next time, so that nobody types it twice. */
export function OpinionDialog({ run, send, ...dialog }: OpinionDialogProps) {
  const confirm = async (opinion: string) => {
    let isSent = false;
    await run(async () => {
      await send(opinion);
      isSent = true;
    });
    if (!isSent) throw new Cancelled();
  };
  return <InputDialog {...dialog} onConfirm={confirm} />;
}
