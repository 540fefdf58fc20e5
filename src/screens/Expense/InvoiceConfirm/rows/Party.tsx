import { observer } from 'mobx-react-lite';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { standingContracts } from '~/stores/Expense/InvoiceStore';
import { useStores } from '~/stores/useStores';
import { InvoiceContractCell } from '../cells/InvoiceContractCell';
import { Input, type SheetProps } from './bound';

/** The counterparty, and the choice among its contracts. */
export const Party = observer(function Party(sheet: SheetProps) {
  const { draft, edit, projectId } = sheet;
  const { invoiceStore, loading } = useStores();
  const { partyKey, stored, invoiceInfo } = draft;
  const isSeller = partyKey === 'sellerName';
  const typed = invoiceInfo[partyKey];
  const settled = useAfterPause(typed);

  const lookUp = async (name: typeof typed) => {
    if (!edit || !name) return undefined;
    const { id } = await invoiceStore.checkSupplier({ name, type: isSeller ? 2 : 1 });
    const partyBId = id || (draft.id && name === stored.counterPartyName && stored.counterParty);
    const contracts = partyBId
      ? await invoiceStore.contractList({ projectId, partyBId, inVoided: standingContracts })
      : [];
    return { isRegistered: Boolean(id), contracts };
  };
  const party = useLoaded(() => lookUp(settled), [settled, projectId]);

  // Until they have come, or when they can't be had, the wheel would say that there are none.
  const getContracts = async () => {
    if (party.data && settled === typed) return party.data.contracts;
    const asking = lookUp(typed);
    loading.setFullLoading(asking);
    return (await asking)?.contracts ?? [];
  };

  return (
    <>
      <Input
        {...sheet}
        name={partyKey}
        title={isSeller ? '销方名称' : '购方名称'}
        showEntry={party.data?.isRegistered === false}
      />
      <InvoiceContractCell
        edit={edit}
        title="关联合同"
        isAdd={!draft.id}
        value={invoiceInfo.contractName}
        getContracts={getContracts}
        onChange={(contract) => draft.editInvoiceContractItem(contract)}
      />
    </>
  );
});
