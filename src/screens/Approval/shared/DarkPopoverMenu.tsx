import { type PopoverAction, PopoverMenu, type PopoverMenuProps } from '~/components/dialogs/PopoverMenu';

export function DarkPopoverMenu<Action extends PopoverAction>(props: PopoverMenuProps<Action>) {
  return <PopoverMenu black placement="bottom" {...props} />;
}
