import { useRoute } from '@react-navigation/native';
import { confirmBySystem } from '~/native/systemDialog';
import { closeScreen } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

/** Asks, voids a receiving order and closes the screen that shows it. */
export function useVoidOrder(onVoided?: () => unknown) {
  const { receivingMaterialStore } = useStores();
  const { key } = useRoute();
  return async (id: string) => {
    await confirmBySystem('作废收料单', '作废后将无法撤销');
    await receivingMaterialStore.invalidReceivingOrder({ id });
    Toast.show('作废成功');
    closeScreen(key);
    onVoided?.();
  };
}
