import { computed, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { failureOf, floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore, type PageResult } from '~/framework/PagedListStore';
import * as api from '~/services/attendance';
import { isExpected } from '~/utils/ApiClient';
import { formatDate } from '~/utils/date';
import { refuse } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import type { LocationInfo } from './LocationStore';

type Query<Ask extends (query: never) => unknown> = Parameters<Ask>[0];

/** The days of a month by their date, YYYY-MM-DD. */
type DayDict<Day> = Readonly<Record<string, Day>>;

const byDay = <Day>(days: readonly Day[] | null | undefined, dateOf: (day: Day) => api.Moment | undefined) =>
  Object.fromEntries((days ?? []).map((day) => [String(formatDate(dateOf(day))), day])) as DayDict<Day>;

const NOTHING = {};

/**
 * Where a punch would be made: 'unknown' until somebody asks, 'lost' when the phone can't tell, 'unjudged' when the
 * service didn't say whether a punch counts there.
 */
export type PunchPlaceState = 'unknown' | 'seeking' | 'found' | 'lost' | 'unjudged';

/** Clocking in and out by location, and the attendance figures of workers and managers. */
export class AttendanceStore extends BaseStore {
  // The person's own attendance.
  @observableRef accessor attendanceRule: api.AttendanceRule = {};
  @observableRef accessor attendancePrerequisite: api.PunchCondition = {};
  @observableRef accessor recentAttendances: PageResult<api.RecentPunch> = {};
  @observableRef accessor attendanceStatistics: api.AttendanceMonthSummary = {};
  @observableRef accessor attendanceRecords: readonly api.AttendanceDay[] = [];
  @observableRef accessor calendarDict: DayDict<api.AttendanceDay> = {};
  @observableRef accessor attendanceDetail: api.AttendanceDay = {};
  @observableRef accessor approvalList: readonly { value: string; label: string }[] = [];
  @observable accessor placeState: PunchPlaceState = 'unknown';
  @observableRef accessor attendanceLoading: LoadingFlag;

  readonly attendanceRecordStore = new PagedListStore<api.AppPunchRecord>(api.getAttendanceRecordList, this.root);

  // Workers and managers.
  @observableRef accessor onlineWorkers: api.OnSiteWorkers = {};
  @observableRef accessor teamAttendanceList: readonly api.TeamAttendanceRow[] = [];
  @observableRef accessor teamMembersAttendanceList: readonly api.TeamMemberAttendanceRow[] = [];
  @observableRef accessor managersAttendanceList: readonly api.ManagerAttendanceGroup[] = [];
  @observableRef accessor onlineWorkersLoading: LoadingFlag;
  @observableRef accessor teamAttendanceLoading: LoadingFlag;
  @observableRef accessor teamMembersAttendanceLoading: LoadingFlag;
  @observableRef accessor managersAttendanceListLoading: LoadingFlag;

  @observableRef accessor workerMonth: Answer<typeof api.getWorkerAttendanceCalender> = {};
  @observableRef accessor workerDay: Answer<typeof api.getWorkerAttendanceRecordsList> = {};
  @observableRef accessor managerMonth: Answer<typeof api.getManagerAttendanceCalender> = {};
  @observableRef accessor managerDay: Answer<typeof api.getManagerAttendanceRecordsList> = {};

  fetchAttendanceRule() {
    return this.keepNewest('attendanceRule', api.getAttendanceRule(), {});
  }

  /** The first place of the rule, or an empty record. */
  @computed get getCompanyCoords(): api.AttendancePlace {
    return this.attendanceRule.ruleDescriptionList?.[0]?.descriptionList?.[0]?.attendanceLocationList?.[0] ?? NOTHING;
  }

  fetchRecentAttendance() {
    return this.keepNewest('recentAttendances', api.getRecentAttendances(), {});
  }

  /** A judgement is of one place: the former one goes at once. */
  fetchAttendanceCondition(location: LocationInfo) {
    return this.keepNewest('attendancePrerequisite', api.getAttendanceCondition(location), {}, location);
  }

  @pageLoading('attendanceLoading')
  fetchAttendanceConditionWithLoading(location: LocationInfo) {
    return this.fetchAttendanceCondition(location);
  }

  /** The search for the place that counts. */
  private search?: object;

  /** From now on no punch can be made: the person has punched, or may have gone elsewhere. */
  forgetPlace(placeState: 'unknown' | 'seeking' = 'unknown') {
    const search = {};
    this.search = search;
    this.keepNewest('attendancePrerequisite', Promise.resolve({}), {}, {});
    this.keep({ placeState, attendanceLoading: failureOf(this.attendanceLoading) ? 0 : this.attendanceLoading });
    return search;
  }

  /**
   * Finds out where the person stands and has the service judge a punch there. Ends, with whether the place was found,
   * as soon as the service has been asked.
   */
  async judgePlace({ isSilent = false } = {}) {
    const search = this.forgetPlace('seeking');
    const settle = (placeState: PunchPlaceState) => {
      if (this.search === search) this.keep({ placeState });
    };
    let location: LocationInfo = {};
    let isAnswered = true;
    try {
      location = await this.root.locationStore.getLocation();
    } catch (error) {
      // The phone knew its place, but the service couldn't say where that is.
      isAnswered = !isExpected(error);
    }
    const isFound = Boolean(location.latitude && location.longitude);
    if (!isFound) settle(isAnswered ? 'lost' : 'unjudged');
    if (!isFound || this.search !== search) return false;
    const judging = isSilent
      ? this.fetchAttendanceCondition(location)
      : this.fetchAttendanceConditionWithLoading(location);
    judging.then(
      ({ isValidRange }) => settle(isValidRange == null ? 'unjudged' : 'found'),
      () => settle('unjudged'),
    );
    return true;
  }

  /** Punches by that judgement, which serves one punch only. */
  async punch(judgement: api.PunchCondition) {
    // The person may have been asked something meanwhile, and have gone on.
    if (judgement !== this.attendancePrerequisite || judgement.isValidRange !== 0) refuse('位置已更新，请重新打卡');
    const { locationStore } = this.root;
    // The punch may count although its answer is lost.
    this.changes += 1;
    try {
      const result = await this.fetchAttendance(locationStore.getAttendanceLocationParams());
      this.forgetPlace();
      return result;
    } catch (error) {
      // Then the next one is of another kind, and may be early.
      if (judgement === this.attendancePrerequisite) {
        quietly(this.fetchAttendanceCondition(locationStore.currentLocation));
      }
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
  async getOnlineWorkers(query?: Query<typeof api.getOnlineWorkers>) {
    const onlineWorkers = (await api.getOnlineWorkers(await this.inProject(query))) ?? {};
    this.keep({ onlineWorkers });
    return onlineWorkers;
  }

  @pageLoading('teamAttendanceLoading')
  async getTeamAttendanceList(query?: Query<typeof api.getTeamAttendanceList>) {
    const teamAttendanceList = (await api.getTeamAttendanceList(await this.inProject(query))) ?? [];
    this.keep({ teamAttendanceList });
    return teamAttendanceList;
  }

  @pageLoading('teamMembersAttendanceLoading')
  async getTeamMembersAttendanceList(query: Query<typeof api.getTeamMembersAttendanceList>) {
    const teamMembersAttendanceList = (await api.getTeamMembersAttendanceList(query)) ?? [];
    this.keep({ teamMembersAttendanceList });
    return teamMembersAttendanceList;
  }

  @pageLoading('managersAttendanceListLoading')
  async getManagersAttendanceList(query?: Query<typeof api.getManagersAttendanceList>) {
    const managersAttendanceList = (await api.getManagersAttendanceList(await this.inProject(query))) ?? [];
    this.keep({ managersAttendanceList });
    return managersAttendanceList;
  }

  // The month or day of one person: what is known of another goes as soon as this one is asked for.

  getWorkerAttendanceCalender(query: api.PersonMonthQuery) {
    return this.keepNewest('workerMonth', api.getWorkerAttendanceCalender(query), {}, subjectOf(query));
  }

  @computed get calendarDataDict() {
    return byDay(this.workerMonth.list, ({ date }) => date);
  }

  get calendarStatisticalData(): api.AttendanceMonthStatistics {
    return this.workerMonth.statisticalData ?? NOTHING;
  }

  getWorkerAttendanceRecordsList(query: api.PersonDayQuery) {
    return this.keepNewest('workerDay', api.getWorkerAttendanceRecordsList(query), {}, subjectOf(query));
  }

  get attendanceRecordsList(): readonly api.AttendanceRecordPair[] {
    return this.workerDay.list ?? [];
  }

  get attendanceRecordsData(): api.AttendanceDayStatistics {
    return this.workerDay.statisticalData ?? NOTHING;
  }

  getManagerAttendanceCalender(query: api.PersonMonthQuery) {
    return this.keepNewest('managerMonth', api.getManagerAttendanceCalender(query), {}, subjectOf(query));
  }

  @computed get managerCalendarDict() {
    return byDay(this.managerMonth.list, ({ date }) => date);
  }

  get managerStatisticalData(): api.ManagerMonthStatistics {
    return this.managerMonth.statisticalData ?? NOTHING;
  }

  getManagerAttendanceRecordsList(query: api.PersonDayQuery) {
    return this.keepNewest('managerDay', api.getManagerAttendanceRecordsList(query), {}, subjectOf(query));
  }

  get managerAttendanceRecords(): readonly api.ManagerClockRecord[] {
    return this.managerDay.list ?? [];
  }
}

type Answer<Ask extends (query: never) => Promise<unknown>> = NonNullable<Awaited<ReturnType<Ask>>>;

const subjectOf = (query: object) => JSON.stringify(query);
