import type { ScreenProps } from '~/navigation/ScreenProps';
import { brightBlueColor } from '~/theme/colors';
import { type CalendarKind, PersonCalendar } from './PersonCalendar';

const manager: CalendarKind = {
  abnormal: '#FF6767',
  getMonth: async ({ attendanceStore }, query) => {
    const { list, statisticalData } = await attendanceStore.getManagerAttendanceCalender(query);
    return {
      list,
      person: statisticalData?.worker,
      figures: [[statisticalData?.monthAttendanceDays ?? 0, '当月考勤天数']],
    };
  },
  getDay: async ({ attendanceStore }, query) => {
    const { list } = await attendanceStore.getManagerAttendanceRecordsList(query);
    return {
      records: (list ?? []).map(({ attendanceText, attendanceTime }) => ({
        tag: attendanceText || '打卡',
        color: brightBlueColor,
        time: attendanceTime,
      })),
    };
  },
};

export default function ManagersAttendanceDetail({ route: { params } }: ScreenProps<'ManagersAttendanceDetail'>) {
  return <PersonCalendar kind={manager} baseId={params.baseId} teamId={params.teamId} />;
}
