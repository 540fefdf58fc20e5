import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import { ContractNameCell } from '~/screens/Supervision/shared/ContractNameCell';
import { TitleWithCount } from '~/screens/Supervision/shared/TitleWithCount';
import type { ContractException } from '~/services/Supervision/exception';
import type { ExceptionColumns } from '../ExceptionTable';

export type ContractColumns = ExceptionColumns<ContractException>;

/** The contract, which opens with a tap on its name. */
export const contractColumn = (count: number): TableColumn<ContractException> => ({
  title: () => <TitleWithCount name="合同名称" count={count} />,
  dataIndex: 'contractName',
  render: (_, row) => <ContractNameCell data={row} onShowContract={() => push('ContractDetail', { id: row.id })} />,
});

/** Who signed or changed it last. */
export const modifierOf = ({ modifierName, modifierPhone }: ContractException) => ({
  name: modifierName,
  phone: modifierPhone,
});
