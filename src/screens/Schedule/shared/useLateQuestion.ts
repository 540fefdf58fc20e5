import { usePresence } from '~/components/hooks/useHere';
import { Cancelled, confirm } from '~/utils/feedback';

/**
 * For a question that comes with an answer: called as the request goes out, it gives what asks. That waits until the
 * person is back from what has opened above meanwhile, and ends the action when this screen has been left.
 */
export function useLateQuestion() {
  const { begin } = usePresence();
  return () => {
    const isBack = begin();
    return async (question: string) => {
      if (!(await isBack())) throw new Cancelled();
      await confirm(question);
    };
  };
}
