import { type Ref, useState } from 'react';
import { InputDialog, type InputDialogProps, type InputDialogRef } from '~/components/dialogs/InputDialog';

interface OpinionDialogProps extends Omit<InputDialogProps, 'onConfirm' | 'defaultValue' | 'dataKey'> {
  ref: Ref<InputDialogRef>;
  /** Runs one operation of the approval at a time. */
  run: (operation: () => Promise<unknown>) => unknown;
  send: (opinion: string) => Promise<unknown>;
}

/** Asks for an opinion and sends it. One that couldn't be sent is there again the next time, so that nobody types it twice. */
export function OpinionDialog({ run, send, ...dialog }: OpinionDialogProps) {
  const [{ opinion, turn }, setState] = useState({ opinion: '', turn: 0 });
  const begin = (opinion: string) => setState((last) => ({ opinion, turn: last.turn + 1 }));

  const confirm = (text: string) => {
    begin(text);
    run(async () => {
      await send(text);
      begin('');
    });
  };
  // A new dialog each time: one alone never gives up its last text for an empty one.
  return <InputDialog key={turn} {...dialog} defaultValue={opinion} onConfirm={confirm} />;
}
