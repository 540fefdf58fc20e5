import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { takeUpAgain } from '~/screens/Tailings/shared/takeUpAgain';
import type { TransferOrder } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';
import { confirm } from '~/utils/feedback';
import { TransferOrderView } from './TransferOrderView';
import { stateOf, type TransferAction } from './transferStates';

/** One transfer order, and what this project can do with it. */
export default function TailingRecordDetail({ route: { key, params } }: ScreenProps<'TailingRecordDetail'>) {
  const { id, onRefresh, show } = params;
  const root = useStores();
  const { tailingStore } = root;
  const { projectId } = useFormProject();
  const save = useSaving();
  const { data, isLoaded, loading, reload } = useLoaded(() => tailingStore.tailingOrderDetail({ id, projectId }), id);

  const decide = (title: string, message: string, type: number, send: (id: string) => Promise<string | null>) =>
    save({
      async send() {
        await confirm(message, title, { cancel: '我再想想', confirm: '确认' });
        // The other project may have been quicker.
        return send(id).catch((error) => {
          reload();
          throw error;
        });
      },
      needsAnswer: true,
      onSaved: onRefresh,
      next: (answer) => replaceScreen(key, 'TailingSellAddResult', { type, id: answer as string }),
    });

  const actions: Record<TransferAction, { text: string; act: (order: TransferOrder) => unknown }> = {
    takeIn: {
      text: '确认入库',
      act: () => decide('确定入库?', '请确认调拨种类和数量无误', 3, (order) => tailingStore.tailingInitOrder(order)),
    },
    revoke: {
      text: '撤销出库',
      act: () =>
        decide('确定撤销?', '撤销后可更改种类和数量重新出库', 4, (order) => tailingStore.tailingCancelOrder(order)),
    },
    registerAgain: {
      text: '重新出库',
      act(order) {
        takeUpAgain(root, order, projectId);
        replaceScreen(key, 'TailingSellRegisterCreate', { type: 5, onRefresh });
      },
    },
  };

  return (
    // Loading again after a refusal leaves the order, and what the service said, where they are.
    <LoadState loading={isLoaded ? 0 : loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => {
        if (!data) return null;
        const state = stateOf(data, show);
        const action = state.action && actions[state.action];
        return (
          <>
            <TransferOrderView order={data} {...state} />
            {action && <FooterButton text={action.text} onPress={() => action.act(data)} />}
          </>
        );
      }}
    </LoadState>
  );
}
