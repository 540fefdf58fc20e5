import dayjs from 'dayjs';
import type {
  AttendanceDay,
  AttendanceLocationParams,
  AttendancePlace,
  PunchRecord,
  RecentPunch,
} from '~/services/ClockIn/attendance';
import { sumOf } from '~/utils/amounts';
import { approvalTemplates } from '../Approval/approvalTemplates';
import { collection } from '../collection';
import { daysAgo, timeAgo } from '../data/dates';
import { me, people } from '../data/people';
import { address, position } from '../data/places';
import { type Endpoints, page, Refusal } from '../types';
import { approvals } from '../workflow';

const DUE = { in: '08:30', out: '17:30' };
type Side = keyof typeof DUE;

interface Punch {
  /** 17:42:10 */
  time: string;
  isFieldWork?: number;
}

/** What I have punched, by date. */
const punched: Record<string, { in?: Punch; out?: Punch }> = {};

const weekdayOf = (date: string) => `星期${'日一二三四五六'[dayjs(date).day()]}`;
const isRest = (date: string) => dayjs(date).day() === 0;
const workdaysBefore = Array.from({ length: 100 }, (_, i) => daysAgo(i + 1)).filter((date) => !isRest(date));

// So many workdays ago something was out of the ordinary.
const odd: Record<number, { in?: Punch; out?: Punch }> = {
  1: { in: { time: '08:21:36' } },
  3: { in: { time: '08:52:05' }, out: { time: '17:46:20' } },
  6: { in: { time: '08:17:44', isFieldWork: 1 }, out: { time: '17:35:02' } },
  8: { in: { time: '08:25:10' }, out: { time: '16:40:51' } },
  11: {},
  30: { out: { time: '17:33:27' } },
};
workdaysBefore.forEach((date, i) => {
  const minute = (i * 7) % 25;
  punched[date] = odd[i] ?? {
    in: { time: `08:${String(minute).padStart(2, '0')}:12` },
    out: { time: `17:${String(31 + minute).padStart(2, '0')}:40` },
  };
});

const places: AttendancePlace[] = [
  { addressName: address, latitude: position.latitude - 0.0003, longitude: position.longitude + 0.0004 },
  { addressName: '浙江省杭州市滨江区江南大道588号恒鑫大厦12楼', latitude: '30.2084', longitude: '120.2126' },
];

/** Near enough for a town: a degree is some 111 km, here 96 km from west to east. */
const isInside = ({ latitude = 0, longitude = 0 }: AttendanceLocationParams) =>
  places.some(
    (place) =>
      Math.hypot((latitude - Number(place.latitude)) * 111_000, (longitude - Number(place.longitude)) * 96_000) <= 100,
  );

const isOdd = (side: Side, time: string) => (side === 'in' ? time.slice(0, 5) > DUE.in : time.slice(0, 5) < DUE.out);

/** How the request to make up a missed punch stands, if there was one. */
const repairOf = (date: string, side: Side) =>
  approvals.rows.find(
    ({ flowId, inputData, status }) =>
      flowId?.startsWith('flow-attendance') &&
      status < 2 &&
      dayjs(inputData.makeUpTime).format('YYYY-MM-DD HH:mm') === `${date} ${DUE[side]}`,
  );

function recordOf(date: string, side: Side): PunchRecord {
  const record = { shouldPunchClock: DUE[side], attendanceTimeText: '' };
  const punch = punched[date]?.[side];
  if (punch) {
    const late = isOdd(side, punch.time);
    const [status, statusText] = late ? (side === 'in' ? [2, '迟到'] : [3, '早退']) : [1, '正常'];
    return { ...record, status, statusText, attendanceTimeText: punch.time, isFieldWork: punch.isFieldWork ?? 0 };
  }
  const repair = repairOf(date, side);
  if (repair?.status === 1) return { ...record, status: 5, statusText: '已补卡', attendanceTimeText: DUE[side] };
  if (repair) return { ...record, status: 21, statusText: '补卡审批中' };
  if (date === daysAgo(0)) return { ...record, status: 0 };
  return { ...record, status: 7, statusText: '缺卡', isRepair: date >= daysAgo(31) };
}

const isRed = ({ status }: PunchRecord) => ![0, 1, 5, 6, 21, 22].includes(status ?? 0);

function dayOf(date: string): AttendanceDay | undefined {
  const day = { attendanceDateText: date, weekText: weekdayOf(date) };
  if (isRest(date) && !punched[date]) return { ...day, isRest: true, isAbnormal: false };
  if (!punched[date] && date !== daysAgo(0)) return undefined;
  const [inAttendance, outAttendance] = [recordOf(date, 'in'), recordOf(date, 'out')];
  return {
    ...day,
    isRest: isRest(date),
    isAbnormal: isRed(inAttendance) || isRed(outAttendance),
    inAttendance,
    outAttendance,
  };
}

const datesOf = (month: string) =>
  Array.from({ length: dayjs(`${month}-01`).daysInMonth() }, (_, i) => `${month}-${String(i + 1).padStart(2, '0')}`);

const daysOf = (month: string) =>
  datesOf(month)
    .filter((date) => date <= daysAgo(0))
    .flatMap((date) => dayOf(date) ?? []);

function summaryOf(month: string) {
  const worked = daysOf(month).filter(({ inAttendance }) => inAttendance);
  const records = worked.map(({ inAttendance, outAttendance }) => [inAttendance, outAttendance] as PunchRecord[]);
  const count = (status: number) => records.flat().filter((one) => one.status === status).length;
  const absent = records.filter((day) => day.every(({ status }) => status === 7)).length;
  const hours = records
    .filter((day) => day.every(({ attendanceTimeText }) => attendanceTimeText))
    .map(([from, to]) => ({
      hours:
        dayjs(`${month}-01 ${to.attendanceTimeText}`).diff(`${month}-01 ${from.attendanceTimeText}`, 'minute') / 60,
    }));
  return {
    monthAttendanceDays: records.filter((day) => day.some(({ attendanceTimeText }) => attendanceTimeText)).length,
    monthShouldAttendanceDays: datesOf(month).filter((date) => !isRest(date)).length,
    leakageCardDays: count(7) - 2 * absent,
    absenteeismDays: absent,
    arriveLateDays: count(2),
    leaveEarlyDays: count(3),
    averageHoursWorked: hours.length ? Math.round((sumOf(hours, 'hours') / hours.length) * 10) / 10 : null,
  };
}

const recentPunches = (): RecentPunch[] =>
  Object.entries(punched)
    .flatMap(([date, day]) =>
      (['in', 'out'] as const).flatMap((side) => {
        const punch = day[side];
        if (!punch) return [];
        const time = `${date} ${punch.time.slice(0, 5)}`;
        const status = isOdd(side, punch.time) ? 2 : 1;
        return {
          id: `${date}-${side}`,
          attendanceTime: time,
          weekText: weekdayOf(date),
          status,
          isFieldWork: punch.isFieldWork ?? 0,
        };
      }),
    )
    .sort((a, b) => b.attendanceTime.localeCompare(a.attendanceTime));

interface AppPunch {
  id: string;
  userId: string;
  userName: string;
  attendanceTime: string;
  punchAddress: string;
  deviceId: string;
  deviceTypeText: string;
  abnormalCheat: string;
}

const cheats = ['同一设备为多人打卡', '疑似使用虚拟定位'];

const appPunches = collection<AppPunch>(
  Array.from({ length: 45 }, (_, i) => {
    const { userId, userName } = people[i % 9];
    return {
      id: `punch${i}`,
      userId,
      userName,
      attendanceTime: timeAgo(Math.floor(i / 9) * 9 + 1, `08:${String(12 + (i % 9)).padStart(2, '0')}:05`),
      punchAddress: i % 4 ? address : String(places[1].addressName),
      deviceId: `A7F3-${String(4100 + (i % 9 === 4 ? 3 : i % 9))}-9C2E`,
      deviceTypeText: i % 3 ? '安卓' : '苹果',
      abnormalCheat: i % 9 === 4 ? cheats[0] : i === 20 ? cheats[1] : '',
    };
  }),
  { prefix: 'punch' },
);

const nextSide = (): Side => (punched[daysAgo(0)]?.in ? 'out' : 'in');
const clock = () => dayjs().format('HH:mm:ss');

const makeUp = (id: string, name: string, label: string) =>
  approvalTemplates.add({
    id,
    name,
    form: [
      {
        id: 'makeUpTime',
        type: 'makeUpDatePicker',
        label: '补卡时间',
        required: true,
        comConfig: { placeholder: '请选择补卡时间' },
      },
      { id: 'reason', type: 'textarea', label, required: true, comConfig: { placeholder: `请输入${label}` } },
    ],
    summary: ({ makeUpTime, reason }) => ({ 补卡时间: dayjs(makeUpTime).format('YYYY-MM-DD HH:mm'), [label]: reason }),
  });

const flows = [
  makeUp('flow-attendance-missed', '补卡申请', '缺卡原因'),
  makeUp('flow-attendance-outing', '外出补卡申请', '外出事由'),
];

/** The clock-in of the one who uses the phone, and what the office sees of everybody's. */
export const attendance: Endpoints = {
  'GET /workflow/attendance/rule/getRule/v1': () => ({
    ruleDescriptionList: [
      {
        title: '考勤区域',
        descriptionList: [
          { title: '打卡地点', contentList: [], attendanceLocationList: places },
          { title: '', contentList: ['进入打卡地点100米范围内打卡，范围外打卡记为外勤。'] },
        ],
      },
      {
        title: '考勤时间',
        descriptionList: [
          { title: '上班时间', contentList: [`周一至周六 ${DUE.in}~${DUE.out}`, '周日休息'] },
          { title: '可打卡时间段', contentList: ['上班：05:00后可打卡', '下班：上班打卡后可打卡'] },
        ],
      },
      {
        title: '迟到、早退和缺卡',
        descriptionList: [
          { title: '迟到', contentList: [`${DUE.in}后打上班卡视为迟到`] },
          { title: '早退', contentList: [`${DUE.out}前打下班卡视为早退`] },
          { title: '缺卡', contentList: ['缺卡后31天内可以申请补卡'] },
        ],
      },
    ],
  }),
  'POST /workflow/attendance/punch/judge/v1': (place) => ({
    isInRange: isInside(place) ? 1 : 0,
    isValidRange: 0,
    importSign: nextSide() === 'in' ? 0 : 1,
    isAbnormal: isOdd(nextSide(), clock()) ? 1 : 0,
    isFieldWork: isInside(place) ? 0 : 1,
  }),
  'POST /workflow/attendance/punch/v1': ({ punchAddress, latitude, longitude }) => {
    if (!latitude || !longitude) throw new Refusal('没有获取到位置，不能打卡');
    const side = nextSide();
    punched[daysAgo(0)] ??= {};
    const today = punched[daysAgo(0)];
    const isUpdate = today[side] ? 1 : 0;
    today[side] = { time: clock(), isFieldWork: isInside({ latitude, longitude }) ? 0 : 1 };
    appPunches.add({
      userId: me.userId,
      userName: me.userName,
      attendanceTime: timeAgo(0, clock()),
      punchAddress,
      deviceId: 'A7F3-4100-9C2E',
      deviceTypeText: '安卓',
      abnormalCheat: '',
    });
    return { importSign: side === 'in' ? 0 : 1, isUpdate };
  },
  'POST /workflow/attendance/detail/page/v1': (query) => page(recentPunches(), query),
  'POST /workflow/attendance/daily/list/v1': ({ month }) =>
    daysOf(month)
      .filter(({ inAttendance }) => inAttendance)
      .reverse(),
  'POST /workflow/attendance/calender/v1': ({ month }) => ({ list: daysOf(month) }),
  'POST /workflow/attendance/calender/view/v1': ({ attendanceDate }) => {
    const date = dayjs(attendanceDate).format('YYYY-MM-DD');
    return date <= daysAgo(0) ? dayOf(date) : undefined;
  },
  'POST /workflow/attendance/monthly/summary/v1': ({ month }) => summaryOf(month),
  'GET /workflow/mobile/template/attendance/flow': () => flows.map(({ id, name }) => ({ id, name })),
  'POST /workflow/attendance/summary/detail/cheat/page/v1': ({ month, userId, isAbnormalCheat, ...query }) =>
    appPunches.page(
      query,
      (one) =>
        (!month || one.attendanceTime.startsWith(month)) &&
        (!userId || one.userId === userId) &&
        (isAbnormalCheat == null || Boolean(one.abnormalCheat) === isAbnormalCheat),
    ),
};
