import { useSaving } from '~/components/hooks/useSaving';
import { backTo, replaceScreen } from '~/navigation/navigate';

interface Application {
  total: number;
  /** How many workers are paid. */
  count: number;
  send: () => Promise<void>;
}

/** Sends an application, and leads to the wages: nothing of it stays behind, or it would be made again. */
export function useApplying(firstKey: string) {
  const save = useSaving();
  return ({ total, count, send }: Application) =>
    save({
      check: () => (!count ? '没有可发放的工人' : total > 0 ? undefined : '申请金额必须大于0元'),
      send,
      next: () => {
        if (backTo('WageLabor')) return;
        replaceScreen(firstKey, 'WageLabor');
        backTo('WageLabor');
      },
    });
}
