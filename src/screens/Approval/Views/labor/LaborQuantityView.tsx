import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { TitledLines } from '../parts/blocks';
import { column, figureColumn, fixedColumn } from '../parts/columns';
import { type Fields, joined, type List } from '../parts/values';
import { type LaborRecord, LaborSheet } from './LaborSheet';

interface LaborQuantityRecord
  extends LaborRecord,
    Fields<'subjectName' | 'periodStart' | 'periodEnd' | 'outputValue' | 'remark'> {
  items?: List<object>;
  quantityFile?: List<UploadedFile>;
}

const columns = [
  fixedColumn('事项名称', 'content'),
  column('单位', 'unit', 60),
  figureColumn('合同工程量', 'contractCount'),
  figureColumn('本期完成工程量', 'completeCount', 130),
  figureColumn('截止上期累计完成工作量', 'lastCount', 190),
  figureColumn('累计完成工作量', 'totalCount', 130),
  figureColumn('结算单价', 'settlementPrice', 90),
  figureColumn('本期产值', 'outputValue'),
  figureColumn('截止上期累计产值', 'lastOutputValue', 150),
  figureColumn('累计产值', 'totalOutputValue'),
  column('备注', 'remark', 140),
];

/** What a labour or subcontract team has completed in a period. */
export default function LaborQuantityView({ data }: { data: LaborQuantityRecord }) {
  return (
    <LaborSheet
      data={data}
      basics={[
        ['劳务班组', data.subjectName],
        ['申报日期', joined([data.periodStart, data.periodEnd], '至')],
        ['本期产值', formatNumber(data.outputValue)],
      ]}
      freeText={['备注', data.remark]}
      files={['上传凭证', data.quantityFile]}
    >
      <TitledLines title="工程量明细" columns={columns} rows={data.items} />
    </LaborSheet>
  );
}
