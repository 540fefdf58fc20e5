import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ItemForm } from './ItemForm';
import { OWN_ITEMS } from './itemRules';

/** A check item of the person's own. */
export default function CustomCheckItem({ route }: ScreenProps<'CustomCheckItem'>) {
  return (
    <ItemForm
      isNew
      button="添加"
      onSave={(item) => {
        route.params.callbackCustomCheckItem?.({ ...item, sort: OWN_ITEMS });
        closeScreen(route.key);
      }}
    />
  );
}
