import type { ScreenProps } from '~/navigation/ScreenProps';
import { brightBlueColor } from '~/theme/colors';
import { type CalendarKind, PersonCalendar } from './PersonCalendar';

const worker: CalendarKind = {
  abnormal: '#F8C70F',
  getMonth: async ({ attendanceStore }, query) => {
    const { list, statisticalData } = await attendanceStore.getWorkerAttendanceCalender(query);
    return {
      list,
      person: statisticalData?.worker,
      figures: [
        [statisticalData?.workload ?? 0, '当月工数'],
        [statisticalData?.totalAttendanceHours ?? 0, '累计工数'],
      ],
    };
  },
  getDay: async ({ attendanceStore }, query) => {
    const { list, statisticalData } = await attendanceStore.getWorkerAttendanceRecordsList(query);
    return {
      figures: `${statisticalData?.workload ?? 0}工 / ${statisticalData?.totalAttendanceHours ?? 0}小时`,
      records: (list ?? []).flatMap(({ inObj, outObj }) => [
        { tag: '进门', color: brightBlueColor, time: inObj?.attendanceTime },
        { tag: '出门', color: '#E90D0D', time: outObj?.attendanceTime },
      ]),
    };
  },
};

export default function WorkerAttendanceDetail({ route: { params } }: ScreenProps<'WorkerAttendanceDetail'>) {
  return <PersonCalendar kind={worker} baseId={params.baseId} teamId={params.teamId} period={params.period} />;
}
