/*
 * Covers recurring safety checks: writing plans from templates, answering the checks that are due,
 * following up problems and urging the people concerned. Small unexported types, such as
 * `Rectifier`, `CheckResult` and `OfTask`, are combined into what is sent, so that each kind of
 * answer requires its own fields. The history is read in steps, from an item to its checks and
 * from a check to what was done about it.
 */
import type { PageQuery } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** One thing that a plan has checked again and again. */
export interface SafetyCheckItem {
  /**
   * Three ids may identify an item, and all are optional. Code that compares items has to choose
   * one that both have, as two absent ids would count as equal.
   */
  id?: string;
  /** The template that it was taken from; the person's own ones have none. */
  templateId?: string;
  /** Tells own ones apart while a plan is written. */
  customId?: string;
  name?: string | null;
  /** Days from one check to the next. */
  cycle?: number | null;
  /** How many days before the check people are reminded. */
  advance?: number | null;
  remark?: string | null;
  /** The category. */
  sort?: string | null;
}

export interface CheckTemplateCategory {
  sort?: string | null;
  /**
   * The items of one category; it may be null, so a category can come without a list to walk
   * through.
   */
  securityTemplateList?: readonly SafetyCheckItem[] | null;
}

export interface SafetyCheckPlan {
  id?: string;
  projectId?: string | null;
  name?: string | null;
  startTime?: string | null;
  /** Who is responsible. */
  examiner?: string | null;
  examinerId?: string | null;
  /** 1 in use, 0 stopped. */
  status?: number | null;
  /**
   * The detail call and the add call share this type, so a plan read from the service can be sent
   * on without reshaping.
   */
  items?: readonly SafetyCheckItem[] | null;
  /** In lists only. */
  itemCount?: number | null;
  itemNames?: readonly string[] | null;
}

/**
 * Shared by tasks, rectifications and urges, so the person's id, name and phone have the same
 * names throughout and can be copied from one to the other.
 */
interface Rectifier {
  rectifyUserId?: string | null;
  rectifyUserName?: string | null;
  rectifyPhone?: string | null;
}

/** A check that is due, or a problem that somebody has reported. */
export interface SafetyCheckTask extends Rectifier {
  id: string;
  /** 0 a plan's item, else a reported problem. */
  type?: number | null;
  name?: string | null;
  /** On the records of past checks in place of `name`. */
  checkName?: string | null;
  remark?: string | null;
  todoRemark?: string | null;
  /** 0 to check, 1 passed, 2 to put right, 3 to check again. */
  status?: number | null;
  rectifyTime?: string | null;
}

/** One step in the history of a check. */
export interface SafetyCheckRecord {
  /** 1 passed, 2 failed, 3 put right. */
  status?: number | null;
  checkUserName?: string | null;
  checkTime?: string | null;
  remark?: string | null;
  urls?: readonly string[] | null;
  rectifyUserName?: string | null;
  rectifyTime?: string | null;
}

/** The steps come under either spelling. */
interface History {
  /**
   * The two names differ just in the case of the last letter, and either may be null. A reader has
   * to try both, or a history under the other name looks empty.
   */
  rectifyVOs?: readonly SafetyCheckRecord[] | null;
  rectifyVOS?: readonly SafetyCheckRecord[] | null;
}

export interface CheckRectification extends Rectifier, History {
  id?: string;
}

/** One check of an item. */
export interface CheckRecordEntry extends Partial<SafetyCheckTask>, History {
  /**
   * `Partial` makes the fields of a task optional, the id among them; declaring it again makes it
   * required.
   */
  id: string;
  serialNumber?: number | null;
  checkEndTime?: string | null;
}

export interface CheckedItem {
  id: string;
  name?: string | null;
  status?: number | null;
  checkTimes?: number | null;
}

interface CheckResult {
  projectId?: string;
  remark?: string;
  urls?: readonly string[];
}
interface OfTask {
  /**
   * Required, so an answer to a due check can't be typed without saying which check it belongs to.
   */
  recordItemId: string;
  type?: number | null;
  itemState?: number | null;
}
interface ToRectify extends Rectifier {
  rectifyTime?: string;
}
/**
 * Passing a check needs no one to put anything right, so the rectifier's fields are left out here
 * and come in with `UnqualifiedCheck`.
 */
export type QualifiedCheck = CheckResult & OfTask;
export type UnqualifiedCheck = CheckResult & OfTask & ToRectify;
/**
 * Has no `OfTask` part, since the problem was reported by itself and doesn't belong to a due
 * check.
 */
export type OtherProblem = CheckResult & ToRectify;

export interface RiskProject {
  id: string;
  projectId?: string | null;
  projectName?: string | null;
  securityRiskNum?: number | null;
  rectifyRiskNum?: number | null;
}

export interface OpenRectification extends Rectifier {
  id: string;
  projectId?: string | null;
  remark?: string | null;
  urls?: readonly string[] | null;
  rectifyTime?: string | null;
  checkUserId?: string | null;
  checkUserName?: string | null;
  checkTime?: string | null;
  todoRemark?: string | null;
}

export interface OverdueCheck {
  id: string;
  projectId?: string | null;
  name?: string | null;
  remark?: string | null;
  todoRemark?: string | null;
  nextTime?: string | null;
  examiner?: string | null;
  examinerId?: string | null;
  examinerPhone?: string | null;
}

/**
 * The counts and the two lists are separate fields, so a count may be there while its list is
 * null.
 */
export interface SafetyRisk {
  rectifyRiskNum?: number | null;
  rectifyTimeoutNum?: number | null;
  checkTimeoutNum?: number | null;
  recordVOS?: readonly OpenRectification[] | null;
  checkItemVOS?: readonly OverdueCheck[] | null;
}

/** Either a call or an urge is recorded. */
export type UrgeFlag = { whetherCall: 1 } | { whetherUrge: 1 };
/**
 * The union demands at least one of the two marks, and the value has to be 1. An urge with neither
 * `whetherCall` nor `whetherUrge` doesn't compile.
 */
type Urge = UrgeFlag & { projectId?: string | null; id?: string | null; name?: string | null };
type ByChecker = { checkUserName?: string | null; checkUserId?: string | null };
export type CheckUrge = Urge & ByChecker & { checkUserPhone?: string | null };
/**
 * Names both sides, the checker and the rectifier, whereas `CheckUrge` has the checker with a
 * phone and `WaitingUrge` just the rectifier.
 */
export type RectifyUrge = Urge & ByChecker & Rectifier;
export type WaitingUrge = Urge & Rectifier;

type InProject = { projectId?: string };

/**
 * One answer brings two lists, and the answer and each list may be null on their own.
 */
export const getSafetyCheckList = (params: InProject) =>
  post<{
    todoList?: readonly SafetyCheckTask[] | null;
    otherList?: readonly SafetyCheckTask[] | null;
  } | null>('/office/checkItem/todoList/v1', params);
export const getAddQualified = (check: QualifiedCheck) => post('/office/app/check/rectify/addQualified/v1', check);
export const getAddUnQualified = (check: UnqualifiedCheck) =>
  post('/office/app/check/rectify/addUnQualified/v1', check);
export const getAddOther = (problem: OtherProblem) => post('/office/app/check/rectify/addOther/v1', problem);

export const fetchSecurityCheckList = (query: PageQuery) => post('/office/securityCheck/page/v1', query);
export const fetchAddSecurityCheck = (plan: SafetyCheckPlan) => post('/office/securityCheck/add/v1', plan);
export const fetchSecurityCheckDetail = (params: { id: string }) =>
  post<SafetyCheckPlan | null>('/office/securityCheck/get/v1', params);
/**
 * The parameters may be left out altogether, in which case undefined is passed on as the body.
 */
export const fetchSecurityTemplate = (params?: { name?: string }) =>
  post<readonly CheckTemplateCategory[] | null>('/office/security/template/list/v1', params);

export const getAllTasks = (query: PageQuery) => post('/office/checkItem/page/v1', query);
/**
 * Starts from a plan's item and lists its checks. An entry can then be looked into with
 * `getTasksRecordList`, which asks for a check record's id, not the item's.
 */
export const getCheckRecordList = (params: InProject & { checkItemId: string }) =>
  post<readonly CheckRecordEntry[] | null>('/office/app/check/record/list/v1', params);
/**
 * Asks by `recordItemId`, the same key with which `OfTask` answers a check; `type` may go along to
 * tell a plan's item from a reported problem.
 */
export const getCheckRectifyList = (params: InProject & { recordItemId: string; type?: number | null }) =>
  post<CheckRectification | null>('/office/app/check/rectify/listByItemId/v1', params);
export const getTasksRecordList = (params: InProject & { checkRecordId: string }) =>
  post<CheckRecordEntry | null>('/office/app/check/rectify/getRecordList/v1', params);

export const getRiskProjectList = () =>
  get<readonly RiskProject[] | null>('/office/app/check/record/listProjectRisk/v1');
export const getSafetyRiskList = (params: InProject) =>
  get<SafetyRisk | null>('/office/app/check/record/listByProject/v1', params);
/**
 * A GET, while `getSecurityCheck` below posts the same kind of parameter; the two aren't
 * interchangeable, as one answers with a rectification and the other with a check.
 */
export const getRectify = (params: { id: string }) =>
  get<OpenRectification | null>('/office/app/check/record/getRectify/v1', params);
export const getSecurityCheck = (params: { id: string }) =>
  post<OverdueCheck | null>('/office/checkItem/get/v1', params);

export const getUrgeCheck = (urge: CheckUrge) => post('/office/security/template/urgeCheck/v1', urge);
export const getUrgeRectify = (urge: RectifyUrge) => post('/office/security/template/urgeRectify/v1', urge);
/**
 * For work that waits to be checked again: it posts to the recheck path and takes the rectifier's
 * details without the checker's.
 */
export const getCheckWaitHurry = (urge: WaitingUrge) => post('/office/security/template/urgeRecheck/v1', urge);
