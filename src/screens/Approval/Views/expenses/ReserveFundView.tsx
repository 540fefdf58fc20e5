import { Heading, Lines } from '../parts/blocks';
import { column, figureColumn, fixedColumn } from '../parts/columns';
import { isRecord } from '../parts/values';

const columns = [
  fixedColumn('项目名称', 'projectName', 100),
  column('申请标题', 'title', 100),
  column('备用金用途', 'purpose', 100),
  figureColumn('申请金额', 'amount', 76),
  column('收款账号', 'bankCardNo', 190),
  column('开户行', 'bank', 150),
  column('备注', 'remark', 150),
];

/** An application for petty cash. */
export default function ReserveFundView({ data: { reserveFund } }: { data: { reserveFund?: unknown } }) {
  return (
    <>
      <Heading title="申请信息" />
      {isRecord(reserveFund) && <Lines columns={columns} rows={[reserveFund]} />}
    </>
  );
}
