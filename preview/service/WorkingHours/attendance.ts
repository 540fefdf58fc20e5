/*
 * Derives attendance from the hours of the workforce data, for teams, single workers and managers.
 * Worker figures rest on those hours, turned into days of eight hours, while a worker's gate times
 * are made up to fit them. Managers have no hours here: their days follow from the calendar and
 * their position in the list. Times later than now are withheld, so today's view fills up as the
 * day goes on.
 */
import dayjs from 'dayjs';
import { decimal } from '~/utils/amounts';
import { daysAgo, now } from '../data/dates';
import { people, projectPeople } from '../data/people';
import { asMember, daysOf, hoursIn, hoursOn, members, membersIn, type SampleMember, teams } from '../data/workforce';
import { type Endpoints, Refusal } from '../types';

// What the gate has counted.

const inDays = (hours: number) => decimal(hours).div(8).round(2).toNumber();

/**
 * Takes the first matching membership and refuses if there is none, so callers can use the result
 * without a check.
 */
const memberOf = ({ baseId, teamId }: { baseId: string; teamId?: string }) => {
  const [member] = members.filter({ baseId, teamId });
  if (!member) throw new Refusal('该工人不在班组中');
  return member;
};

const onSite = (teamId: string) => membersIn(teamId).filter(({ approachState }) => approachState === 1);

/**
 * Gives a share from 0 to 1: with 10 members on site and 8 of them with hours, 0.8. A team with
 * nobody on site yields 0, not NaN.
 */
const rateOn = (teamId: string, day: string) => {
  const present = onSite(teamId);
  const working = present.filter((member) => hoursOn(member, day) > 0);
  return present.length ? working.length / present.length : 0;
};

/**
 * dayjs numbers Sunday 0, so Saturday counts as a workday.
 */
const isWorkday = (day: string) => dayjs(day).day() !== 0;

/**
 * For managers the baseId in requests is a userId from people, not a worker's baseId.
 */
const managerOf = (baseId: string) => people.find(({ userId }) => userId === baseId);

export const siteAttendance: Endpoints = {
  'POST /attendance/app/team/worker/online/v1': ({ projectId }) => {
    const present = teams.filter({ projectId }).map(({ id, name }) => {
      const workers = onSite(id).map(personOf);
      return { teamName: name, totalWorker: workers.length, workers };
    });
    return { totalWorker: present.reduce((sum, { totalWorker }) => sum + totalWorker, 0), teams: present };
  },
  'POST /attendance/app/team/list/v1': ({ projectId }) =>
    teams.filter({ projectId }).map(({ id, name, leaderId = id }) => {
      // Sums all members, including those no longer on site, whereas the rate for yesterday looks
      // only at those present.
      const hoursOfMonth = (month: string) => membersIn(id).reduce((sum, member) => sum + hoursIn(member, month), 0);
      // The running month and the two before it, in that order; monthWorkload relies on the
      // running one being first. A day missing in the shorter month is no problem, as dayjs then
      // takes that month's last day.
      const months = [0, 1, 2].map((back) => dayjs().subtract(back, 'month').format('YYYY-MM'));
      // A team without a leader answers with its own id as baseId.
      return {
        baseId: leaderId,
        teamId: id,
        teamName: name,
        monthWorkload: inDays(hoursOfMonth(months[0])),
        yesterdayRate: rateOn(id, daysAgo(1)),
        totalWorkload: inDays(months.reduce((sum, month) => sum + hoursOfMonth(month), 0)),
      };
    }),
  'POST /attendance/app/team/worker/list/v2': ({ date, teamId }) =>
    membersIn(teamId)
      .map((member) => {
        // The length of date tells a month from a day: 202601 is completed to 20260101 and read as
        // 2026-01, while 20260105 is read as one day.
        const hours =
          date.length === 6
            ? hoursIn(member, dayjs(`${date}01`).format('YYYY-MM'))
            : hoursOn(member, dayjs(date).format('YYYY-MM-DD'));
        // duration keeps the raw hours, and the filter after this drops members who have none.
        return { ...personOf(member), workload: inDays(hours), duration: hours };
      })
      .filter(({ duration }) => duration > 0),
  'POST /attendance/app/worker/calender/v1': ({ yearMonth, ...query }) => {
    const member = memberOf(query);
    const { name, ...person } = personOf(member);
    const days = daysOf(yearMonth).filter((day) => hoursOn(member, day));
    return {
      list: days.map((date) => ({ date, isAbnormal: isAbnormal(hoursOn(member, date)) })),
      statisticalData: {
        totalAttendanceHours: hoursIn(member, yearMonth),
        workload: inDays(hoursIn(member, yearMonth)),
        worker: { ...person, workerName: name },
      },
    };
  },
  'POST /attendance/app/worker/view/v1': ({ attendanceDate, ...query }) => {
    const member = memberOf(query);
    const hours = hoursOn(member, attendanceDate);
    // Compares as text, so attendanceDate must be YYYY-MM-DD and now() must sort the same way. A
    // moment still to come gives undefined.
    const at = (time: string) => {
      const attendanceTime = `${attendanceDate} ${time}`;
      return attendanceTime <= now() ? { attendanceTime } : undefined;
    };
    const left = hours > 8 ? '18:31:05' : '17:02:11';
    // With 4 hours the afternoon has an entry but no exit. With 0 hours, or before the first entry
    // time, the list is empty.
    const list = [
      { inObj: at('06:55:20'), outObj: at('11:02:48') },
      { inObj: at('12:58:40'), outObj: isAbnormal(hours) ? undefined : at(left) },
    ].filter(({ inObj }) => hours && inObj);
    const halves = list.filter(({ outObj }) => outObj).length;
    // Two finished halves give the real hours, overtime included; otherwise each finished half
    // counts 4. Seen at 13:30 today, an eight-hour day has one exit so far and shows 4.
    const worked = halves === 2 ? hours : halves * 4;
    return {
      list,
      statisticalData: {
        teamName: teams.find(member.teamId).name,
        totalAttendanceHours: worked,
        workload: inDays(worked),
      },
    };
  },
  'GET /attendance/app/manager/count/v1': ({ projectId }) => {
    // Serves as the base for everyone: with 20 workdays the first four people get 20, 19, 18 and
    // 20. The lower bound of 0 matters when the month has few workdays.
    const workdays = daysOf(dayjs().format('YYYY-MM')).filter(isWorkday).length;
    return [
      {
        title: '施工单位',
        data: people
          .filter(({ userId }) => projectPeople[projectId]?.includes(userId))
          .map(({ userId, userName, phone, post, avatar }, i) => ({
            baseId: userId,
            name: userName,
            phone,
            headPhoto: avatar,
            stationText: i === 3 ? '' : post,
            attendanceDays: Math.max(workdays - (i % 3), 0),
          })),
      },
    ];
  },
  'POST /attendance/app/manager/calender/v1': ({ yearMonth, baseId }) => {
    const person = managerOf(baseId);
    const days = daysOf(yearMonth).filter(isWorkday);
    // Marks the 11th and the 22nd, unless they fall on a Sunday and are not listed. An unknown
    // manager still gets the days, with the worker fields undefined.
    return {
      list: days.map((date) => ({ date, isAbnormal: dayjs(date).date() % 11 === 0 })),
      statisticalData: {
        monthAttendanceDays: days.length,
        worker: { headPhoto: person?.avatar, workerName: person?.userName, phone: person?.phone },
      },
    };
  },
  'POST /attendance/app/manager/view/v1': ({ attendanceDate }) => ({
    list: isWorkday(attendanceDate)
      ? [
          { attendanceText: '上班', attendanceTime: `${attendanceDate} 08:12:30` },
          { attendanceText: '下班', attendanceTime: `${attendanceDate} 17:41:02` },
        ].filter(({ attendanceTime }) => attendanceTime <= now())
      : [],
  }),
};

/** Who has worked half a day forgot to leave through the gate. */
export const isAbnormal = (hours: number) => hours === 4;

/**
 * Declared after the handlers that use it, which works because they run on a request, once the
 * module has loaded. A call during loading, above this point, would throw.
 */
export const personOf = (member: SampleMember) => {
  const { baseId, name, phone, headPhoto } = asMember(member);
  return { baseId, name, phone, headPhoto };
};
