import { useRef } from 'react';
import { confirm } from '~/utils/feedback';
import { firstReports } from '../form/firstReports';
import { useLeaveGuard } from './useLeaveGuard';

/** What a sheet or dialog asks. */
export const UNSAVED = '填写的内容尚未保存，确定放弃吗？';

/** Asks before work is dropped. */
export const confirmLoss = (question = '离开页面后当前所填数据将丢失，确定返回吗?') =>
  confirm(question, undefined, { isDanger: true });

/**
 * Asks before a screen is left on which the person has typed, chosen or photographed something. The answer is to be
 * called with each change; those that a form reports as it opens don't count.
 */
export function useUnsavedWork() {
  const isChanged = useRef(false);
  useLeaveGuard(() => isChanged.current && confirmLoss(), {
    onSaved: () => {
      isChanged.current = false;
    },
  });
  return () => {
    if (!firstReports.isRunning()) isChanged.current = true;
  };
}
