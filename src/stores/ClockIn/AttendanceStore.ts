import { computed, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore, type PageResult } from '~/framework/PagedListStore';
import * as api from '~/services/ClockIn/attendance';
import * as siteAttendance from '~/services/WorkingHours/attendance';
import { isExpected } from '~/utils/ApiClient';
import { formatDate } from '~/utils/date';
import { refuse } from '~/utils/feedback';
import { toFailure } from '~/utils/mistakes';
import { quietly } from '~/utils/quietly';
import type { LocationInfo } from './LocationStore';

type Query<Ask extends (query: never) => unknown> = Parameters<Ask>[0];

/** The days of a month by their date, YYYY-MM-DD. */
type DayDict<Day> = Readonly<Record<string, Day>>;

const byDay = <Day>(days: readonly Day[] | null | undefined, dateOf: (day: Day) => siteAttendance.Moment | undefined) =>
  Object.fromEntries((days ?? []).map((day) => [String(formatDate(dateOf(day))), day])) as DayDict<Day>;

const NOTHING = {};

/** Where a punch would be made, and what the service says of one there. */
export interface PunchPlace {
  /**
   * 'unknown' until somebody asks, 'lost' when the phone can't tell, 'unjudged' when the service didn't say whether a
   * punch counts there.
   */
  state: 'unknown' | 'seeking' | 'found' | 'lost' | 'unjudged';
  location: LocationInfo;
  judgement: api.PunchCondition;
  /** 0 once something has happened that the judgement may not know of. */
  judgedAt: number;
  /** Of a judgement that the person waits for. */
  loading?: LoadingFlag;
}

const NO_PLACE: PunchPlace = { state: 'unknown', location: {}, judgement: {}, judgedAt: 0 };

/** Who leaves is early at 17:59, and isn't at 18:01. */
const JUDGEMENT_HOLDS = 60_000;
/** After that a tap goes by what is known. */
const LONGEST_WAIT = 10_000;

const judged = (judgement: api.PunchCondition) => ({
  judgement,
  judgedAt: Date.now(),
  state: judgement.isValidRange == null ? ('unjudged' as const) : ('found' as const),
});

/** Clocking in and out by location, and the attendance figures of workers and managers. */
export class AttendanceStore extends BaseStore {
  // The person's own attendance.
  @observableRef accessor attendanceRule: api.AttendanceRule = {};
  @observableRef accessor recentAttendances: PageResult<api.RecentPunch> = {};
  @observableRef accessor attendanceStatistics: api.AttendanceMonthSummary = {};
  @observableRef accessor attendanceRecords: readonly api.AttendanceDay[] = [];
  @observableRef accessor calendarDict: DayDict<api.AttendanceDay> = {};
  @observableRef accessor attendanceDetail: api.AttendanceDay = {};
  @observableRef accessor approvalList: readonly { value: string; label: string }[] = [];
  /** One record, so that no punch mixes the place of one search with the judgement of another. */
  @observableRef accessor punchPlace = NO_PLACE;

  readonly attendanceRecordStore = new PagedListStore<api.AppPunchRecord>(api.getAttendanceRecordList, this.root);

  // Workers and managers.
  @observableRef accessor onlineWorkers: siteAttendance.OnSiteWorkers = {};
  @observableRef accessor teamAttendanceList: readonly siteAttendance.TeamAttendanceRow[] = [];
  @observableRef accessor teamMembersAttendanceList: readonly siteAttendance.TeamMemberAttendanceRow[] = [];
  @observableRef accessor managersAttendanceList: readonly siteAttendance.ManagerAttendanceGroup[] = [];
  @observableRef accessor onlineWorkersLoading: LoadingFlag;
  @observableRef accessor teamAttendanceLoading: LoadingFlag;
  @observableRef accessor teamMembersAttendanceLoading: LoadingFlag;
  @observableRef accessor managersAttendanceListLoading: LoadingFlag;

  @observableRef accessor workerMonth: Answer<typeof siteAttendance.getWorkerAttendanceCalender> = {};
  @observableRef accessor workerDay: Answer<typeof siteAttendance.getWorkerAttendanceRecordsList> = {};
  @observableRef accessor managerMonth: Answer<typeof siteAttendance.getManagerAttendanceCalender> = {};
  @observableRef accessor managerDay: Answer<typeof siteAttendance.getManagerAttendanceRecordsList> = {};

  fetchAttendanceRule() {
    return this.keepNewest('attendanceRule', api.getAttendanceRule(), {});
  }

  /** The first place of the rule, or an empty record. */
  @computed get getCompanyCoords(): api.AttendancePlace {
    return this.attendanceRule.ruleDescriptionList?.[0]?.descriptionList?.[0]?.attendanceLocationList?.[0] ?? NOTHING;
  }

  /** The count of `changes` that the last punches know of. */
  private recentAsOf = 0;

  async fetchRecentAttendance() {
    const { changes } = this;
    const recent = await this.keepNewest('recentAttendances', api.getRecentAttendances(), {});
    this.recentAsOf = changes;
    return recent;
  }

  /** Loads what hasn't come yet, and the last punches where the newest may be missing: its answer can be lost. */
  catchUp() {
    if (!this.attendanceRule.ruleDescriptionList) quietly(this.fetchAttendanceRule());
    if (!this.recentAttendances.records || this.recentAsOf !== this.changes) quietly(this.fetchRecentAttendance());
  }

  get attendancePrerequisite() {
    return this.punchPlace.judgement;
  }

  get attendanceLoading() {
    return this.punchPlace.loading;
  }

  async fetchAttendanceCondition(location: LocationInfo): Promise<api.PunchCondition> {
    return (await api.getAttendanceCondition(location)) ?? {};
  }

  private search?: object;

  /** Begins a search. What an earlier one finds counts no more: the answer adds to the record only while this is the newest. */
  private seek(punchPlace: PunchPlace) {
    const search = {};
    this.search = search;
    this.keep({ punchPlace });
    return (found?: Partial<PunchPlace>) => {
      if (this.search !== search) return false;
      if (found) this.keep({ punchPlace: { ...this.punchPlace, ...found } });
      return true;
    };
  }

  /** From now on no punch can be made: the person has punched, or may have gone elsewhere. */
  forgetPlace() {
    this.seek(NO_PLACE);
  }

  /**
   * Finds out where the person stands and has the service judge a punch there. Ends, with whether the place was found,
   * as soon as the service has been asked.
   */
  async judgePlace({ isSilent = false, delay = 0 } = {}) {
    const settle = this.seek({ ...NO_PLACE, state: 'seeking' });
    if (delay) await new Promise<void>((resolve) => setTimeout(resolve, delay));
    if (!settle()) return false;
    let location: LocationInfo = {};
    let isAnswered = true;
    try {
      location = await this.root.locationStore.getLocation();
    } catch (error) {
      // The phone knew its place, but the service couldn't say where that is.
      isAnswered = !isExpected(error);
    }
    if (!hasPosition(location)) {
      settle({ state: isAnswered ? 'lost' : 'unjudged' });
      return false;
    }
    if (!settle({ location, loading: isSilent ? 0 : 1 })) return false;
    this.fetchAttendanceCondition(location).then(
      (judgement) => settle({ ...judged(judgement), loading: 0 }),
      (error) => settle({ state: 'unjudged', loading: isSilent ? 0 : toFailure(error) }),
    );
    return true;
  }

  /** By what somebody punches who taps now. What is known already stands in where nothing newer can be had. */
  async placeOfNow() {
    const { state, judgedAt } = this.punchPlace;
    if (state === 'found' && Date.now() - judgedAt >= JUDGEMENT_HOLDS) {
      const judging = inTime(this.judgeAgain());
      this.root.loading.setFullLoading(judging);
      await judging;
    }
    return this.punchPlace;
  }

  /** Leaves what is known until there is something newer. */
  private async judgeAgain() {
    const settle = this.seek(this.punchPlace);
    try {
      const location = await this.root.locationStore.getLocation();
      if (!hasPosition(location)) return;
      const found = judged(await this.fetchAttendanceCondition(location));
      if (found.state === 'found') settle({ location, ...found });
    } catch {
      // The request client has told of it, and the next tap asks again.
    }
  }

  /** Punches by that record, which serves one punch only. */
  async punch(place: PunchPlace) {
    // The person may have been asked something meanwhile, and have gone on.
    if (place !== this.punchPlace || place.judgement.isValidRange !== 0) refuse('位置已更新，请重新打卡');
    // The punch may count although its answer is lost.
    this.changes += 1;
    try {
      const params = this.root.locationStore.getAttendanceLocationParams(place.location);
      const result = await this.fetchAttendance(params);
      this.forgetPlace();
      return result;
    } catch (error) {
      // Then the next one is of another kind, and may be early. What was judged meanwhile needn't know that either.
      const { punchPlace } = this;
      if (punchPlace.state === 'found') {
        this.keep({ punchPlace: { ...punchPlace, judgedAt: 0 } });
        this.judgeAgain();
      } else if (punchPlace.state === 'seeking') this.judgePlace({ isSilent: true });
      throw error;
    }
  }

  /** Another company has other rules. */
  override forgetAnswers() {
    super.forgetAnswers();
    this.forgetPlace();
  }

  /** Counts what changes the days of a month, so that screens behind know to ask again. */
  changes = 0;

  @floatLoading
  async fetchAttendance(place: api.AttendanceLocationParams): Promise<api.PunchResult> {
    return (await api.submitAttendance(place)) ?? {};
  }

  fetchAttendanceStatistics(query: Query<typeof api.getAttendanceStatistics>) {
    return this.keepNewest('attendanceStatistics', api.getAttendanceStatistics(query), {}, query.month);
  }

  fetchAttendanceRecords(query: Query<typeof api.getAttendanceRecords>) {
    return this.keepNewest('attendanceRecords', api.getAttendanceRecords(query), [], query.month);
  }

  fetchAttendanceCalender(query: Query<typeof api.getAttendanceCalender>) {
    const days = api.getAttendanceCalender(query).then((month) => byDay(month?.list, (day) => day.attendanceDateText));
    return this.keepNewest('calendarDict', days, {}, query.month);
  }

  fetchAttendanceDetail(query: Query<typeof api.getAttendanceDetail>) {
    return this.keepNewest('attendanceDetail', api.getAttendanceDetail(query), {}, query.attendanceDate);
  }

  fetchAttendanceApprovalList() {
    const options = api
      .getAttendanceApprovalList()
      .then((flows) => (flows ?? []).map(({ id, name }) => ({ value: id, label: name ?? '' })));
    return this.keepNewest('approvalList', options, []);
  }

  async getCompanyNameWithAsync() {
    return (await this.root.getCompanyName()) ?? '';
  }

  @pageLoading('onlineWorkersLoading')
  async getOnlineWorkers(query?: Query<typeof siteAttendance.getOnlineWorkers>) {
    const onlineWorkers = (await siteAttendance.getOnlineWorkers(await this.inProject(query))) ?? {};
    this.keep({ onlineWorkers });
    return onlineWorkers;
  }

  @pageLoading('teamAttendanceLoading')
  async getTeamAttendanceList(query?: Query<typeof siteAttendance.getTeamAttendanceList>) {
    const teamAttendanceList = (await siteAttendance.getTeamAttendanceList(await this.inProject(query))) ?? [];
    this.keep({ teamAttendanceList });
    return teamAttendanceList;
  }

  @pageLoading('teamMembersAttendanceLoading')
  async getTeamMembersAttendanceList(query: Query<typeof siteAttendance.getTeamMembersAttendanceList>) {
    const teamMembersAttendanceList = (await siteAttendance.getTeamMembersAttendanceList(query)) ?? [];
    this.keep({ teamMembersAttendanceList });
    return teamMembersAttendanceList;
  }

  @pageLoading('managersAttendanceListLoading')
  async getManagersAttendanceList(query?: Query<typeof siteAttendance.getManagersAttendanceList>) {
    const managersAttendanceList = (await siteAttendance.getManagersAttendanceList(await this.inProject(query))) ?? [];
    this.keep({ managersAttendanceList });
    return managersAttendanceList;
  }

  // The month or day of one person: what is known of another goes as soon as this one is asked for.

  getWorkerAttendanceCalender(query: siteAttendance.PersonMonthQuery) {
    return this.keepNewest('workerMonth', siteAttendance.getWorkerAttendanceCalender(query), {}, subjectOf(query));
  }

  @computed get calendarDataDict() {
    return byDay(this.workerMonth.list, ({ date }) => date);
  }

  get calendarStatisticalData(): siteAttendance.AttendanceMonthStatistics {
    return this.workerMonth.statisticalData ?? NOTHING;
  }

  getWorkerAttendanceRecordsList(query: siteAttendance.PersonDayQuery) {
    return this.keepNewest('workerDay', siteAttendance.getWorkerAttendanceRecordsList(query), {}, subjectOf(query));
  }

  get attendanceRecordsList(): readonly siteAttendance.AttendanceRecordPair[] {
    return this.workerDay.list ?? [];
  }

  get attendanceRecordsData(): siteAttendance.AttendanceDayStatistics {
    return this.workerDay.statisticalData ?? NOTHING;
  }

  getManagerAttendanceCalender(query: siteAttendance.PersonMonthQuery) {
    return this.keepNewest('managerMonth', siteAttendance.getManagerAttendanceCalender(query), {}, subjectOf(query));
  }

  @computed get managerCalendarDict() {
    return byDay(this.managerMonth.list, ({ date }) => date);
  }

  get managerStatisticalData(): siteAttendance.ManagerMonthStatistics {
    return this.managerMonth.statisticalData ?? NOTHING;
  }

  getManagerAttendanceRecordsList(query: siteAttendance.PersonDayQuery) {
    return this.keepNewest('managerDay', siteAttendance.getManagerAttendanceRecordsList(query), {}, subjectOf(query));
  }

  get managerAttendanceRecords(): readonly siteAttendance.ManagerClockRecord[] {
    return this.managerDay.list ?? [];
  }
}

type Answer<Ask extends (query: never) => Promise<unknown>> = NonNullable<Awaited<ReturnType<Ask>>>;

const hasPosition = ({ latitude, longitude }: LocationInfo) => Boolean(latitude && longitude);

const inTime = (answer: Promise<void>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT);
    answer.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

const subjectOf = (query: object) => JSON.stringify(query);
