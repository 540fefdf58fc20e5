import { observer } from 'mobx-react-lite';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import { alert } from '~/utils/feedback';
import { Input, type SheetProps } from './bound';

/** Warns of a number that another invoice has. */
export const InvoiceNumber = observer(function InvoiceNumber(sheet: SheetProps) {
  const { draft, edit } = sheet;
  const { invoiceStore } = useStores();
  const number = useAfterPause(draft.invoiceInfo.number);
  const { data: isTaken } = useLoaded(
    async () => edit && number && invoiceStore.checkInvoiceNumber({ number, id: draft.id }),
    number,
  );
  return (
    <Input
      {...sheet}
      name="number"
      title="发票号码"
      keyboardType="numeric"
      isRed={isTaken === true}
      onAlert={() => alert('已有号码相同的发票，请核对发票号码。')}
    />
  );
});
