import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { SelectAllButton } from './shared/SelectAllButton';

/** The buyer changes a supplier's prices, or asks the supplier to. */
export const ChangePriceMenu = ({ onEnter, onAsk }: { onEnter: () => void; onAsk: () => void }) => (
  <PopoverMenu
    placement="bottom"
    actions={[
      { label: '直接改价', onSelect: onEnter },
      { label: '发送给供应商改价', onSelect: onAsk },
    ]}
  >
    <SelectAllButton value="改价" />
  </PopoverMenu>
);
