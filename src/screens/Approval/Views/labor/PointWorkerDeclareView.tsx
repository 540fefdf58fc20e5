import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { TitledLines } from '../parts/blocks';
import { figureColumn, fixedColumn } from '../parts/columns';
import type { Fields, List } from '../parts/values';
import { type LaborRecord, LaborSheet } from './LaborSheet';

interface PointWorkerDeclareRecord
  extends LaborRecord,
    Fields<'dispatchTeamName' | 'useDate' | 'totalQuantity' | 'totalAmount' | 'useDesc'> {
  smallWorker?: List<object>;
  bigWorker?: List<object>;
  bearTeams?: List<object>;
  accessories?: List<UploadedFile>;
}

const workerColumns = [
  fixedColumn('姓名', 'name', 100),
  figureColumn('工量', 'quantity', 80),
  figureColumn('工价', 'price', 80),
  figureColumn('总价', 'amount', 90),
];
const teamColumns = [
  fixedColumn('班组名称', 'teamName'),
  figureColumn('百分比(%)', 'percent', 100),
  figureColumn('金额', 'amount'),
];

/** Day labour, and the teams that pay for it. */
export default function PointWorkerDeclareView({ data }: { data: PointWorkerDeclareRecord }) {
  return (
    <LaborSheet
      data={data}
      basics={[
        ['派工班组', data.dispatchTeamName],
        ['用工日期', data.useDate],
        ['合计用工量', data.totalQuantity],
        ['合计金额', formatNumber(data.totalAmount)],
      ]}
      freeText={['用工说明', data.useDesc]}
      files={['上传附件', data.accessories]}
    >
      <TitledLines title="小工明细" columns={workerColumns} rows={data.smallWorker} />
      <TitledLines title="大工明细" columns={workerColumns} rows={data.bigWorker} />
      <TitledLines title="费用承担班组" columns={teamColumns} rows={data.bearTeams} />
    </LaborSheet>
  );
}
