/*
 * Lists what is late or irregular in projects and in the company, counts it by kind and records
 * who was urged about it. The table `kinds` ties each project exception to a group and to the
 * function that fetches its rows; the counts are the lengths of those rows, taken afresh on each
 * request. The urge endpoints are built by `urging`, which merges what the request says with what
 * the urged row says and hands both to `noteUrge`. A new project kind needs an entry in `kinds` to
 * be counted, and an endpoint to be listed or urged.
 */
import {
  ExceptionCompanyType as Company,
  LaunchType,
  ExceptionProjectType as Project,
} from '~/screens/Supervision/shared/exceptionKinds';
import { company } from '../data/company';
import { daysAgo } from '../data/dates';
import * as data from '../data/exceptions';
import { projects, projectsOfCompany } from '../data/projects';
import { myUrges, noteUrge, urgeOf } from '../data/urges';
import { overdueSafetyChecks } from '../Safety/safety';
import { type Endpoints, page } from '../types';

// biome-ignore lint/suspicious/noExplicitAny: each kind has rows of its own
type Rows = readonly any[];
/**
 * These names are also the keys of the answer that lists a project's counts, so renaming one
 * changes what clients receive.
 */
type Group = 'purchaseListVO' | 'contractListVO' | 'inOutListVO' | 'qualityListVO' | 'otherListVO';

/** The kinds of a project: their groups, names and rows. */
const kinds: Record<string, [group: Group, name: string, rows: (projectId?: string) => Rows]> = {
  [Project.CLCGCQ]: ['purchaseListVO', '材料采购超期', data.overduePurchases],
  [Project.CLCS]: [
    'purchaseListVO',
    '材料超收',
    (projectId) => data.excessMaterials(projectId).flatMap((one) => one.exceptionExcessItemVOList),
  ],
  [Project.WDJSH]: [
    'purchaseListVO',
    '无单据收货',
    (projectId) => data.undocumentedReceipts(projectId).flatMap((one) => one.exceptionNoWaitingOrderItemVOList),
  ],
  [Project.JSWCLDQR]: ['purchaseListVO', '预算外材料', data.unplannedMaterials],
  [Project.HTWSPZJQS]: ['contractListVO', '合同未审批直接签署', data.unapprovedContracts],
  [Project.HTCSWQS]: ['contractListVO', '合同超时未签署', data.unsignedContracts],
  [Project.HTCF]: ['contractListVO', '合同超付', data.overpaidContracts],
  [Project.FKCSQJE]: ['inOutListVO', '付款超申请金额', data.excessivePayments],
  [Project.WFPFK]: ['inOutListVO', '无发票付款', data.paymentsWithoutInvoice],
  [Project.WHTFK]: ['inOutListVO', '无合同付款', data.paymentsWithoutContract],
  [Project.WSQFK]: ['inOutListVO', '无申请付款', data.paymentsWithoutRequest],
  [Project.QSWFK]: ['inOutListVO', '超时未付款', data.overduePayments],
  [Project.ZGCSWWC]: ['qualityListVO', '整改未完成', data.lateRectifications],
  [Project.ANJCCSWJX]: ['qualityListVO', '安全检查超时', overdueSafetyChecks],
  [Project.SGRZCSWTX]: [
    'otherListVO',
    '施工日志未填写',
    (projectId) => data.missingDiaries(projectId).flatMap((one) => one.unsubmitUserList),
  ],
  [Project.SPCSWCL]: ['otherListVO', '审批超时未处理', data.lateApprovals],
};

/**
 * The order matters: `reminded` takes the first three, and `exceptionCounts` puts the rest in
 * front.
 */
const groups: Group[] = ['purchaseListVO', 'contractListVO', 'inOutListVO', 'qualityListVO', 'otherListVO'];
const reminded = groups.slice(0, 3);
/**
 * A launch type without an entry here is counted over all the groups.
 */
const groupsOf: Record<string, Group[]> = {
  [LaunchType.CLYC]: ['purchaseListVO'],
  [LaunchType.HTYC]: ['contractListVO'],
  [LaunchType.ZFYC]: ['inOutListVO'],
  [LaunchType.ZLYAQYC]: ['qualityListVO'],
};

/**
 * Kinds without rows stay in with a count of 0; `exceptionCounts` drops them, the project endpoint
 * shows them. Where rows are nested, `kinds` flattens them first, so two materials with three
 * excess items each count as 6.
 */
const countsOf = (projectId: string, group: Group) =>
  Object.entries(kinds)
    .filter(([, [itsGroup]]) => itsGroup === group)
    .map(([type, [, name, rows]]) => ({ type, name, projectId, count: rows(projectId).length }));

/** What there is in a project, dangers first. */
export const exceptionCounts = (projectId: string) =>
  [...groups.slice(3), ...reminded].flatMap((group) => countsOf(projectId, group)).filter(({ count }) => count);

/**
 * Adds up the kinds of the given groups. The reminder endpoint shows a sum of 0 as 正常 instead of a
 * number.
 */
const countIn = (projectId: string, counted: Group[]) =>
  counted.flatMap((group) => countsOf(projectId, group)).reduce((sum, { count }) => sum + count, 0);

/**
 * These belong to no project, so the functions take no argument. They are counted only when the
 * asking company is the one in the data; others get an empty list.
 */
const companyKinds: [type: string, name: string, rows: () => Rows][] = [
  [Company.ZJLQ, '证件临期未更改', () => data.certificates],
  [Company.BXIULQ, '保修临期未处理', () => data.warranties],
  [Company.BXIANLQ, '保险临期未处理', () => data.insurances],
  [Company.TBCS, '投标超时未处理', () => data.lateTenders],
  [Company.SPCS, '审批超时未处理', data.lateApprovals],
];

/**
 * The fields that the urge endpoints have in common. Each endpoint adds its own, such as `taskId`
 * or `processId`, through the index signature.
 */
interface Body {
  projectId?: string;
  userId?: string;
  userName?: string;
  userMobile?: string;
  detailName?: string;
  affiliatedInfo?: string;
  /**
   * Not read here; it reaches `noteUrge` with the whole body, as does `whetherUrge`.
   */
  whetherCall?: unknown;
  whetherUrge?: unknown;
  [field: string]: unknown;
}

/** What the urged record was about, and whose it was where the request doesn't say. */
interface About {
  /**
   * Null is allowed because these values come straight from the rows, where a field may be empty.
   */
  detailName?: string | null;
  affiliatedInfo?: string | null;
  userName?: string | null;
  userMobile?: string | null;
}

/** Keeps a call or an urge about the row of that key; several kinds may share an endpoint. */
function urging(
  exceptionName: string,
  keyOf: (body: Body) => unknown,
  exceptionType?: string,
  about?: (key: string) => About,
) {
  // The handler is returned rather than run, so an endpoint can use it directly or first put
  // fields of its own names into the body.
  return (body: Body) => {
    // The key is made text here, and `find` compares strictly, so the rows must hold their keys as
    // strings to be found.
    const key = String(keyOf(body));
    const { userId, userName, userMobile, detailName, affiliatedInfo, projectId } = body;
    const projectName = projects.find(({ id }) => id === projectId)?.name;
    const given = { userId, userName, userMobile, detailName, affiliatedInfo, projectName };
    // Empty values are dropped so that they can't blot out what the row says: a request with an
    // empty `userName` still gets the name from `about`.
    const known = Object.entries(given).filter(([, value]) => value);
    // Later spreads win, so a value in the request beats the one looked up by key.
    return noteUrge(key, body, { exceptionType, exceptionName, ...about?.(key), ...Object.fromEntries(known) });
  };
}

/**
 * `outId` is used only where `id` is null or missing; an empty `id` is still taken.
 */
const byId = ({ id, outId }: Body) => id ?? outId;
/**
 * An empty object stands in for a row that isn't found, so callers can destructure it and the urge
 * is still noted, just without details.
 */
const find = (rows: Rows, key: string, field = 'id') => rows.find((one) => one[field] === key) ?? {};

/** What is late, and who was urged about it. */
export const exception: Endpoints = {
  'GET /organization/app/exception/count/listCompany/v1': ({ excType = LaunchType.YCQD }, { companyId }) => ({
    projectExceptionCountVOList: projectsOfCompany(companyId).map(({ id, name }) => ({
      projectId: id,
      projectName: name,
      count: countIn(id, groupsOf[excType] ?? groups),
    })),
    companyExceptionCountVOList:
      companyId === company.id ? companyKinds.map(([type, name, rows]) => ({ type, name, count: rows().length })) : [],
  }),
  'POST /organization/app/exception/count/listProjectPost/v1': ({ projectId }) =>
    Object.fromEntries(groups.map((group) => [group, countsOf(projectId, group)])),
  'POST /organization/app/exception/count/listCompanyNoEliminate/v1': (_, { companyId }) => ({
    projectExceptionCountVOList: projectsOfCompany(companyId).map(({ id, name }) => ({
      id: `reminder-${id}`,
      projectId: id,
      projectName: name,
      count: String(countIn(id, reminded) || '正常'),
    })),
  }),

  'POST /contract/budget/unapproved/list/v1': ({ projectId }) => data.unapprovedContracts(projectId),
  'POST /contract/budget/timeOut/list/v1': ({ projectId }) => data.unsignedContracts(projectId),
  'POST /contract/budget/urge/v1': (body) =>
    urging(
      '合同超时未签署',
      byId,
      Project.HTCSWQS,
    )({
      ...body,
      detailName: body.contractName,
      affiliatedInfo: body.partyBUnit,
    }),
  'POST /contract/budget/overpay/list/v1': ({ projectId }) => data.overpaidContracts(projectId),

  'POST /contract/app/cost/payment/exception/apply/v1': ({ projectId }) => data.excessivePayments(projectId),
  'POST /contract/app/cost/payment/exception/noInvoice/v1': ({ projectId }) => data.paymentsWithoutInvoice(projectId),
  'POST /contract/app/cost/payment/exception/noContract/v1': ({ projectId }) => ({
    list: data.paymentsWithoutContract(projectId),
  }),
  'POST /contract/app/cost/payment/exception/noApply/v1': ({ projectId }) => data.paymentsWithoutRequest(projectId),
  'POST /contract/app/cost/payment/urge/v1': (body) =>
    urging(body.exceptionName, ({ outId }) => outId, body.exceptionType)(body),
  'POST /contract/apply/payment/abnormal/abnormalPage/v1': ({ projectId, ...paging }) =>
    page(data.overduePayments(projectId), paging),
  'POST /contract/apply/payment/abnormal/urge/v1': urging('超时未付款', byId, Project.QSWFK, (key) => {
    // Only the key is known here, not the project, so the search runs over the rows fetched
    // without one.
    const { supplierName, materialName } = find(data.overduePayments(), key);
    return { detailName: supplierName, affiliatedInfo: materialName };
  }),

  'POST /contract/apply/material/abnormal/abnormalList/v1': ({ projectId }) => ({
    abnormalList: data.overduePurchases(projectId),
  }),
  'POST /contract/apply/material/abnormal/urge/v1': (body) =>
    urging(
      '材料异常',
      ({ supplierMaterial }) => supplierMaterial,
    )({
      ...body,
      detailName: body.materialName,
      affiliatedInfo: body.specification,
    }),
  'GET /category/procurement/waiting/receipt/excess/item/list': ({ projectId }) => data.excessMaterials(projectId),
  'GET /category/procurement/waiting/receipt/excess/item/detail': data.excessReceipts,
  'GET /category/procurement/receipt/v2/no/waiting/list': ({ projectId }) => data.undocumentedReceipts(projectId),
  'POST /contract/material/machine/abnormal/list/v1': ({ projectId }) => ({
    records: data.unplannedMaterials(projectId),
  }),
  'POST /contract/material/machine/urge/v1': urging(
    '预算外材料',
    ({ supplierMaterial }) => supplierMaterial,
    Project.JSWCLDQR,
    (key) => ({ detailName: find(data.unplannedMaterials(), key, 'supplierMaterial').name }),
  ),

  'POST /workflow/app/inspection/exception/v1': ({ projectId }) => ({ list: data.lateRectifications(projectId) }),
  'POST /workflow/app/inspection/exception/urge/v1': urging('整改未完成', byId, Project.ZGCSWWC, (key) => {
    // The person to urge is the one who has to carry out the rectification, unless the request
    // names somebody.
    const { reason, requiredProcessorName, phone } = find(data.lateRectifications(), key);
    return { detailName: reason, userName: requiredProcessorName, userMobile: phone };
  }),
  'POST /workflow/constructionDiary/exception/v1': ({ projectId }) => ({ list: data.missingDiaries(projectId) }),
  'POST /workflow/constructionDiary/exception/urge/v1': urging('施工日志未填写', byId, Project.SGRZCSWTX, (key) => {
    // The key belongs to a person's entry within a day, not to the day, so each day's list is
    // searched until it turns up.
    for (const { date, unsubmitUserList } of data.missingDiaries()) {
      const person = unsubmitUserList.find(({ id }) => id === key);
      if (person) return { detailName: `${date} 施工日志`, userName: person.userName, userMobile: person.phone };
    }
    // No such entry: the urge keeps just what the request said.
    return {};
  }),
  'GET /workflow/back/process/timeout': ({ projectId }) => data.lateApprovals(projectId),
  'GET /workflow/mobile/instance/urge': urging(
    '审批超时未处理',
    ({ processId }) => processId,
    undefined,
    (key) => {
      // The next approver is the one urged, id included, which the other lookups don't supply.
      const { title, nextApproverId, nextApproverName, nextApproverMobile } = find(data.lateApprovals(), key);
      return { detailName: title, userId: nextApproverId, userName: nextApproverName, userMobile: nextApproverMobile };
    },
  ),

  'POST /workflow/certificate/abnormal/abnormalList/v1': () => {
    // Dates are compared as text. A missing one becomes the word "null" or "undefined", which
    // sorts after digits, so it doesn't count as expired.
    const isExpired = ({ effectiveEndDate }: { effectiveEndDate?: string | null }) =>
      String(effectiveEndDate) < daysAgo(0);
    // The second list is the complement of the first, so a certificate without an end date is
    // shown among those soon due.
    return {
      abnormalList: data.certificates.filter(isExpired),
      soonAbnormalList: data.certificates.filter((one) => !isExpired(one)),
    };
  },
  'POST /workflow/certificate/abnormal/urge/v1': urging('证件临期未更改', byId, Company.ZJLQ, (key) => {
    // The key is enough to fill in both the name and its accompanying text when the request leaves
    // them out.
    const { name, nameText } = find(data.certificates, key);
    return { detailName: name, affiliatedInfo: nameText };
  }),
  'POST /organization/app/insure/listDue/v1': () => {
    const isExpired = ({ endTime }: { endTime?: string | null }) => String(endTime) < daysAgo(0);
    // Split as for the certificates: an end date before today is expired, and the rest, undated
    // ones included, are due soon.
    return {
      hasExpiredVOs: data.insurances.filter(isExpired),
      duesoonVOs: data.insurances.filter((one) => !isExpired(one)),
    };
  },
  'POST /organization/app/insure/addUrge/v1': urging(
    '保险临期未处理',
    ({ outId }) => outId,
    Company.BXIANLQ,
    (key) => ({
      detailName: find(data.insurances, key).name,
    }),
  ),
  'GET /office/warranty/exception/list': () => ({ minus: data.warranties }),
  'POST /office/warranty/urge/v1': urging(
    '保修临期未处理',
    ({ supplierMaterial, id }) => supplierMaterial ?? id,
    Company.BXIULQ,
    (key) => ({
      detailName: data.warranties.find((one) => [one.supplierMaterial, one.id].includes(key))?.warrantyName,
    }),
  ),
  'GET /office/task/timeout': () => data.lateTenders,
  'GET /office/task/urge': urging(
    '投标超时未处理',
    ({ taskId }) => taskId,
    Company.TBCS,
    (key) => {
      // Tenders are keyed by `taskId` rather than `id`, hence the third argument. `commonProcess`
      // may be missing, also when no tender is found.
      const { taskName, assigneeName, assigneeMobile, commonProcess } = find(data.lateTenders, key, 'taskId');
      return {
        detailName: taskName,
        affiliatedInfo: commonProcess?.name,
        userName: assigneeName,
        userMobile: assigneeMobile,
      };
    },
  ),

  'POST /office/urge/detail': ({ outId, exceptionType }) => urgeOf(outId, exceptionType) ?? {},
  'POST /office/urge/list': myUrges,
};
