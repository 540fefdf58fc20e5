import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { Chevron } from '~/components/layout/Chevron';
import { pickerType } from '~/components/pickers/picker';
import type { InvoiceContract } from '~/services/Expense/invoice';
import { Cell, CellLine, type CellProps, CellText } from './Cell';

interface InvoiceContractCellProps extends CellProps {
  /** The contract's name. */
  value?: string | null;
  /** A new invoice has to say that it has none. */
  isAdd: boolean;
  /** Those of the counterparty. */
  getContracts: () => Promise<readonly InvoiceContract[]>;
  onChange: (contract: InvoiceContract) => void;
}

const none: InvoiceContract = { id: '', contractName: '无' };
const ENDED = 5;

export function InvoiceContractCell({ title, edit, value, isAdd, getContracts, onChange }: InvoiceContractCellProps) {
  const [, run] = useRunning();
  const here = useHere();
  const choose = async (contracts: readonly InvoiceContract[]) => {
    const pickerData = [none, ...contracts].map((contract) => ({
      ...contract,
      label: `${contract.contractName ?? '-'}${contract.status === ENDED ? '(已中止)' : ''}`,
    }));
    const selectedValue = pickerData.find(({ contractName }) => contractName === value)?.label;
    const picked = await pickerType({ pickerData, selectedValue }).catch(() => undefined);
    if (picked) onChange(picked);
  };
  const open = () => run(async () => void choose(await here(getContracts())));
  return (
    <Cell title={title}>
      <CellLine onPress={edit ? open : undefined}>
        <CellText value={value} placeholder={edit && isAdd ? '请选择合同' : '无'} />
        {edit && <Chevron />}
      </CellLine>
    </Cell>
  );
}
