import { useState } from 'react';
import { dial } from '~/utils/dial';
import { CallDialog } from './CallDialog';
import { useRowActions } from './useRowActions';

export const NO_NUMBER = '没有预留号码,请找相关负责人';

interface Callee {
  name?: string | null;
  phone?: string | null;
  /** In place of dialling, for a call that is told to the service. */
  call?: () => unknown;
}

/** Asks before somebody is called. The answer opens the dialog, which is to be drawn. */
export function useCalling() {
  const [isOpen, setOpen] = useState(false);
  const [callee, setCallee] = useState<Callee>({});
  const run = useRowActions<Callee>();

  const ask = (next: Callee) => {
    setCallee(next);
    setOpen(true);
  };
  const call = () => {
    if (!isOpen) return;
    setOpen(false);
    run(callee, callee.call ?? (() => dial(callee.phone, NO_NUMBER)));
  };
  const dialog = (
    <CallDialog
      visible={isOpen}
      title={callee.name}
      phone={callee.phone}
      onCall={call}
      onClose={() => setOpen(false)}
    />
  );
  return [ask, dialog] as const;
}
