import { formatNumber } from '~/utils/number';
import { type LaborRecord, LaborSheet } from '../labor/LaborSheet';
import { TitledLines } from '../parts/blocks';
import { column, figureColumn, fixedColumn } from '../parts/columns';
import type { Fields, List } from '../parts/values';

interface LaborWageSettlementRecord extends LaborRecord, Fields<'teamName' | 'month' | 'settlementWages' | 'remarks'> {
  detailList?: List<object>;
}

const columns = [
  fixedColumn('姓名', 'workerName', 90),
  column('职位', 'position', 90),
  figureColumn('出勤数/工数', 'attendanceDays'),
  figureColumn('工资标准', 'wageStandard', 90),
  figureColumn('应发工资', 'payableWages', 100),
  figureColumn('实发工资', 'actualWages', 100),
  column('银行卡号', 'bankCard', 190),
  column('身份证号码', 'idCard', 180),
  column('备注', 'remarks', 140),
];

/** A team's wages of one month. */
export default function LaborWageSettlementView({ data }: { data: LaborWageSettlementRecord }) {
  return (
    <LaborSheet
      data={data}
      basics={[
        ['劳务班组', data.teamName, !!data.teamName],
        ['结算月份', data.month],
        ['结算金额', formatNumber(data.settlementWages)],
      ]}
      freeText={['备注', data.remarks]}
    >
      <TitledLines title="工资信息" columns={columns} rows={data.detailList} />
    </LaborSheet>
  );
}
