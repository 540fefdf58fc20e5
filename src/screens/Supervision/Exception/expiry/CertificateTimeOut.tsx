import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ExpiringCertificate } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { DaysCell, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { certificateTimeOut } from '../urgeKinds';
import { byExpiry } from './byExpiry';

export default function CertificateTimeOut({ route: { params } }: ScreenProps<'CertificateTimeOut'>) {
  const { exceptionStore } = useStores();
  return (
    <UrgeTable
      kind={certificateTimeOut}
      screen={params}
      topText="距离证件到期小于X天（X为预警设置中设置的天数）"
      load={async () => byExpiry(await exceptionStore.fetchCertificateTimeOut())}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<ExpiringCertificate> = () => [
  {
    title: '证件归属人',
    dataIndex: 'name',
    render: (name, { nameText }) => <LinesCell name={name} note={nameText} />,
  },
  {
    title: '到期日期',
    width: 120,
    dataIndex: 'effectiveEndDate',
    render: (date) => <DaysCell date={date} isPlain />,
  },
];
