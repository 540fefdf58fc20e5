import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SafetyCheckItem } from '~/services/Safety/safety';
import { ItemForm } from './ItemForm';

/** Edits one check item of a plan, or takes it out. The plan itself is saved by its own screen. */
export default function CheckItemsDetail({ route }: ScreenProps<'CheckItemsDetail'>) {
  const { item, callbackCheckItemDetail } = route.params;
  const answer = (edited: SafetyCheckItem | null) => {
    callbackCheckItemDetail?.(edited);
    closeScreen(route.key);
  };
  return <ItemForm start={item} button="保存" onSave={answer} onDelete={() => answer(null)} />;
}
