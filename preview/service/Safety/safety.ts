/*
 * Runs the safety checks of a project: what is due today, what failed and must be put right, and
 * what is overdue. Each item holds a list of checks, and each check a list of records; the last
 * check and the next due date together decide the item's status. A check that fails stays under
 * way, gathering records, until a passing result ends it and sets the next date. Plans create the
 * scheduled items, while problems reported on the spot become items without a plan.
 */
import dayjs from 'dayjs';
import { daysAgo, daysSince, now } from '../data/dates';
import { me, people } from '../data/people';
import { projects, projectsOfCompany } from '../data/projects';
import {
  addCheck,
  checkItems,
  PASSED,
  plans,
  reportProblem,
  type SampleCheck,
  type SampleItem,
  scheduleItems,
  TO_CHECK,
  TO_RECHECK,
  TO_RECTIFY,
  templates,
} from '../data/safetyChecks';
import { noteUrge } from '../data/urges';
import { type Endpoints, page, Refusal } from '../types';

const personOf = (userId?: string | null) => people.find((one) => one.userId === userId);
/**
 * Undefined for a problem reported on the spot, which has no plan.
 */
const planOf = ({ planId }: SampleItem) => (planId ? plans.get(planId) : undefined);
/**
 * New checks are expected at the end of the list; an item never checked gives undefined.
 */
const lastOf = ({ checks }: SampleItem): SampleCheck | undefined => checks[checks.length - 1];
/**
 * Under way means waiting for the rectifier or for the second look.
 */
const isOpen = (check?: SampleCheck) => check?.status === TO_RECTIFY || check?.status === TO_RECHECK;

/** How far an item is today; nothing when nobody needs to look at it. */
function statusOf(item: SampleItem) {
  const last = lastOf(item);
  // An open check comes before everything else, even when the item's next date has not arrived.
  if (last && isOpen(last)) return last.status;
  // Has to come before the due test, so that an item passed today still shows as done for the rest
  // of the day.
  if (last?.endTime?.startsWith(daysAgo(0))) return PASSED;
  // Only items of a plan with status 1 become due. Without a plan, an item whose check has ended
  // drops out from the next day on. Dates compare correctly as text because they are written year
  // first.
  return planOf(item)?.status === 1 && item.nextTime <= daysAgo(0) ? TO_CHECK : undefined;
}

/**
 * Without a check the fields are all undefined.
 */
const rectifierOf = (check?: SampleCheck) => ({
  rectifyUserId: check?.rectifierId,
  rectifyUserName: personOf(check?.rectifierId)?.userName,
  rectifyPhone: personOf(check?.rectifierId)?.phone,
  rectifyTime: check?.rectifyTime,
});

/**
 * A next date three days ago reads as three days overdue. Otherwise the text says due today, which
 * fits items in TO_CHECK, as their date is never in the future.
 */
function dueText({ nextTime }: SampleItem) {
  const days = daysSince(nextTime);
  return days > 0 ? `已超时${days}天` : '今日应检查';
}
/**
 * A missing deadline counts as today and so gives 0 days left. A deadline two days ahead makes
 * daysSince -2, shown as 2 days left.
 */
const lateText = ({ rectifyTime }: SampleCheck) => {
  const days = daysSince(rectifyTime ?? daysAgo(0));
  return days > 0 ? `整改已超时${days}天` : `距整改截止还有${-days}天`;
};

/**
 * Type 0 is an item from a plan, 1 a reported problem. The rectifier's fields are added just while
 * a check is open; otherwise the spread adds nothing.
 */
const taskOf = (item: SampleItem) => {
  const status = statusOf(item);
  const last = lastOf(item);
  return {
    id: item.id,
    type: item.planId ? 0 : 1,
    name: item.name,
    remark: item.remark,
    todoRemark: status === TO_CHECK ? dueText(item) : isOpen(last) && last ? lateText(last) : '',
    status,
    ...(isOpen(last) && rectifierOf(last)),
  };
};

/**
 * Reversed, so items stored later come first.
 */
const dueIn = (projectId: string) =>
  checkItems
    .filter({ projectId })
    .reverse()
    .filter((item) => statusOf(item) !== undefined);

/**
 * Counts only what still waits for the rectifier; a check waiting for its second look is not
 * included.
 */
const openRectifications = (projectId?: string) =>
  checkItems.filter({ projectId }).flatMap((item) => {
    const last = lastOf(item);
    return last?.status === TO_RECTIFY ? [{ item, check: last }] : [];
  });

/**
 * Strictly before today: an item due today is in TO_CHECK but not yet overdue.
 */
const overdueChecks = (projectId?: string) =>
  checkItems.filter({ projectId }).filter((item) => statusOf(item) === TO_CHECK && item.nextTime < daysAgo(0));

/**
 * The first record describes the problem as it was found. It holds the checker's name but no id,
 * so the person is looked up by name.
 */
const rectificationOf = ({ item, check }: ReturnType<typeof openRectifications>[number]) => {
  const first = check.records[0];
  const checker = people.find(({ userName }) => userName === first?.checkUserName);
  return {
    id: check.id,
    projectId: item.projectId,
    remark: first?.remark ?? item.remark,
    urls: first?.urls,
    checkUserId: checker?.userId,
    checkUserName: first?.checkUserName,
    checkTime: first?.checkTime,
    todoRemark: lateText(check),
    ...rectifierOf(check),
  };
};

/**
 * The examiner belongs to the plan, not the item, so these fields are undefined for an item
 * without a plan.
 */
const overdueOf = (item: SampleItem) => {
  const examiner = personOf(planOf(item)?.examinerId);
  return {
    id: item.id,
    projectId: item.projectId,
    name: item.name,
    remark: item.remark,
    todoRemark: dueText(item),
    nextTime: item.nextTime,
    examiner: examiner?.userName,
    examinerId: examiner?.userId,
    examinerPhone: examiner?.phone,
  };
};

export const overdueSafetyChecks = (projectId?: string) => overdueChecks(projectId).map(overdueOf);

/**
 * Checks have no collection of their own, so all items are searched. The item is returned too,
 * since callers need its name and project.
 */
const findCheck = (id: string) => {
  for (const item of checkItems.rows) {
    const check = item.checks.find((one) => one.id === id);
    if (check) return { item, check };
  }
  throw new Refusal('该检查记录不存在或已被删除');
};

/**
 * One entry in a check's history, signed by the current user at this moment. Routes pass 1 for a
 * pass and 2 for a failure, and the rectifier's answer uses 3; this is separate from the status of
 * the check itself.
 */
const found = (status: number, { remark, urls }: { remark?: string; urls?: string[] }) => ({
  status,
  checkUserName: me.userName,
  checkTime: now(),
  remark,
  urls: urls ?? [],
});

/** The check that is under way, or the one that begins now. */
function checkOf(item: SampleItem) {
  // An open check is continued, so a second look lands in the same history as the first failure.
  // Only an item that is due gets a new check; one done today or not due is refused.
  const status = statusOf(item);
  if (status === undefined || status === PASSED) throw new Refusal('该检查项已处理，请刷新后查看');
  const last = lastOf(item);
  return isOpen(last) && last ? last : addCheck(item);
}

/** Whoever is urged puts it right at once: nobody else has a phone here. */
function urgeRectifier(outId: string, flag: { whetherUrge?: number }) {
  const { item, check } = findCheck(outId);
  const rectifier = personOf(check.rectifierId);
  // The urge is noted in every case, before it is decided whether the check moves on.
  noteUrge(outId, flag, {
    userName: rectifier?.userName,
    userMobile: rectifier?.phone,
    exceptionName: '整改未完成',
    detailName: item.name ?? item.remark,
    projectName: projects.find(({ id }) => id === item.projectId)?.name,
  });
  // Without whetherUrge, or when the check no longer waits for the rectifier, nothing else
  // changes.
  if (!flag.whetherUrge || check.status !== TO_RECTIFY) return true;
  check.status = TO_RECHECK;
  // The name comes after the spread so that the record is signed by the rectifier and not by the
  // current user.
  check.records.push({ ...found(3, { remark: '已按要求整改' }), checkUserName: rectifier?.userName ?? me.userName });
  return true;
}

/**
 * A new plan is stored with status 1, which statusOf requires before its items can fall due. The
 * item page shows today's status, or that of the last check when nothing is due, or TO_CHECK when
 * there has been no check at all.
 */
export const safety: Endpoints = {
  'POST /office/checkItem/todoList/v1': ({ projectId }) => ({
    todoList: dueIn(projectId)
      .filter(({ planId }) => planId)
      .map(taskOf),
    otherList: dueIn(projectId)
      .filter(({ planId }) => !planId)
      .map(taskOf),
  }),
  'POST /office/app/check/rectify/addQualified/v1': ({ recordItemId, ...result }) => {
    const item = checkItems.find(recordItemId);
    const check = checkOf(item);
    check.records.push(found(1, result));
    check.status = PASSED;
    check.endTime = now();
    // Counted from today and not from the old date, so a late check moves the whole rhythm: a
    // cycle of 7 falls due a week from now. Without a cycle it is tomorrow.
    item.nextTime = dayjs()
      .add(item.cycle ?? 1, 'day')
      .format('YYYY-MM-DD');
  },
  'POST /office/app/check/rectify/addUnQualified/v1': ({ recordItemId, rectifyUserId, rectifyTime, ...result }) => {
    const check = checkOf(checkItems.find(recordItemId));
    // A failed second look also ends here and sends the same check back, with a new rectifier and
    // deadline.
    Object.assign(check, { status: TO_RECTIFY, rectifierId: rectifyUserId, rectifyTime });
    check.records.push({ ...found(2, result), rectifyUserName: personOf(rectifyUserId)?.userName, rectifyTime });
  },
  'POST /office/app/check/rectify/addOther/v1': ({ projectId, rectifyUserId, rectifyTime, ...result }) => {
    const rectifyUserName = personOf(rectifyUserId)?.userName;
    // Begins with its first record already written, as rectificationOf reads the problem from
    // there.
    reportProblem(projectId, result.remark, {
      rectifierId: rectifyUserId,
      rectifyTime,
      records: [{ ...found(2, result), rectifyUserName, rectifyTime }],
    });
  },

  'POST /office/securityCheck/page/v1': ({ current, size, projectId }) =>
    page(
      plans.filter({ projectId }).map(({ items, ...plan }) => ({
        ...plan,
        itemCount: items?.length,
        itemNames: items?.map(({ name }) => name),
      })),
      { current, size },
    ),
  'POST /office/securityCheck/add/v1': (plan) =>
    scheduleItems(plan.id ? plans.change(plan.id, plan) : plans.add({ ...plan, status: 1 })),
  'POST /office/securityCheck/get/v1': ({ id }) => plans.find(id),
  'POST /office/security/template/list/v1': ({ name = '' }) =>
    templates.map((category) => ({
      ...category,
      securityTemplateList: category.securityTemplateList?.filter((one) => one.name?.includes(name)),
    })),

  'POST /office/checkItem/page/v1': ({ current, size, projectId, isOver }) =>
    page<object>(
      isOver
        ? overdueSafetyChecks(projectId)
        : checkItems.filter({ projectId }).map((item) => ({
            id: item.id,
            name: item.name ?? item.remark,
            status: statusOf(item) ?? lastOf(item)?.status ?? TO_CHECK,
            checkTimes: item.checks.length,
          })),
      { current, size },
    ),
  'POST /office/app/check/record/list/v1': ({ checkItemId }) =>
    checkItems
      .find(checkItemId)
      .checks.toReversed()
      .map(({ id, serialNumber, status, endTime }) => ({ id, serialNumber, status, checkEndTime: endTime })),
  'POST /office/app/check/rectify/listByItemId/v1': ({ recordItemId }) => {
    const check = lastOf(checkItems.find(recordItemId));
    return { id: check?.id, ...rectifierOf(check), rectifyVOs: check?.records };
  },
  'POST /office/app/check/rectify/getRecordList/v1': ({ checkRecordId }) => {
    const { item, check } = findCheck(checkRecordId);
    // The id and status come after the task's own, so an older check shows its own state and not
    // the item's present one.
    return { ...taskOf(item), id: check.id, status: check.status, rectifyVOS: check.records };
  },

  'GET /office/app/check/record/listProjectRisk/v1': (_, { companyId }) =>
    projectsOfCompany(companyId).map(({ id }) => ({
      id: `risk-${id}`,
      projectId: id,
      projectName: projects.find((one) => one.id === id)?.name,
      securityRiskNum: openRectifications(id).length + overdueChecks(id).length,
      rectifyRiskNum: openRectifications(id).length,
    })),
  'GET /office/app/check/record/listByProject/v1': ({ projectId }) => {
    // The same two lists feed the risk counts by project: with 2 open rectifications and 3 overdue
    // checks, that route gives 5 as securityRiskNum and 2 as rectifyRiskNum.
    const recordVOS = openRectifications(projectId).map(rectificationOf);
    const checkItemVOS = overdueChecks(projectId).map(overdueOf);
    return {
      rectifyRiskNum: recordVOS.length,
      rectifyTimeoutNum: recordVOS.filter(({ rectifyTime }) => (rectifyTime ?? '') < daysAgo(0)).length,
      checkTimeoutNum: checkItemVOS.length,
      recordVOS,
      checkItemVOS,
    };
  },
  'GET /office/app/check/record/getRectify/v1': ({ id }) => rectificationOf(findCheck(id)),
  'POST /office/checkItem/get/v1': ({ id }) => overdueOf(checkItems.find(id)),

  'POST /office/security/template/urgeCheck/v1': ({ id, projectId, name, checkUserName, checkUserPhone, ...flag }) =>
    noteUrge(id, flag, {
      userName: checkUserName,
      userMobile: checkUserPhone,
      exceptionName: '安全检查超时',
      detailName: name,
      projectName: projects.find((one) => one.id === projectId)?.name,
    }),
  'POST /office/security/template/urgeRectify/v1': ({ id, ...flag }) => urgeRectifier(id, flag),
  'POST /office/security/template/urgeRecheck/v1': ({ id, ...flag }) => urgeRectifier(id, flag),
};
