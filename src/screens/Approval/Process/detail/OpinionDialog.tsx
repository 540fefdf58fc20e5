import { type Ref, useState } from 'react';
import { InputDialog, type InputDialogProps, type InputDialogRef } from '~/components/dialogs/InputDialog';

/** Keeps what was confirmed, so that nobody types it again after a failure. */
export function OpinionDialog({ onConfirm, ...dialog }: InputDialogProps & { ref: Ref<InputDialogRef> }) {
  const [last, setLast] = useState('');
  const confirm = (text: string) => {
    setLast(text);
    onConfirm?.(text);
  };
  return <InputDialog {...dialog} defaultValue={last} onConfirm={confirm} />;
}
