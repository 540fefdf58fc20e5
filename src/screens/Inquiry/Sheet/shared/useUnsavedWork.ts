import { useRef } from 'react';
import { firstReports } from '~/components/form/firstReports';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { confirm } from '~/utils/feedback';

/** Asks before a form is left in which the person has changed something. The answer hears the form's changes. */
export function useUnsavedWork() {
  const isChanged = useRef(false);
  useLeaveGuard(() => isChanged.current && confirm('离开页面后当前所填数据将丢失，确定返回吗?'));
  return () => {
    if (!firstReports.isRunning()) isChanged.current = true;
  };
}
