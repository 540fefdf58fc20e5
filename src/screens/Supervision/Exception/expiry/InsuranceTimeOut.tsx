import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ExpiringInsurance } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { DaysCell, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { insuranceTimeOut } from '../urgeKinds';
import { byExpiry } from './byExpiry';

export default function InsuranceTimeOut({ route: { params } }: ScreenProps<'InsuranceTimeOut'>) {
  const { exceptionStore } = useStores();
  return (
    <UrgeTable
      kind={insuranceTimeOut}
      screen={params}
      topText="距离保险到期小于X天（X为预警设置中设置的天数）"
      load={async () => byExpiry(await exceptionStore.fetchInsuranceTimeOut())}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<ExpiringInsurance> = () => [
  { title: '投保项目', dataIndex: 'name', render: (name) => <LinesCell name={name} /> },
  { title: '到期日期', width: 120, dataIndex: 'endTime', render: (date) => <DaysCell date={date} /> },
];
