import { ExceptionCompanyType, ExceptionProjectType } from '~/screens/Supervision/shared/exceptionKinds';
import type { UrgeRules, Urging } from '~/screens/Supervision/shared/useUrging';
import type { OverdueCheck } from '~/services/Safety/safety';
import type {
  ContractException,
  ExceptionUrge,
  ExpiringCertificate,
  ExpiringInsurance,
  ExpiringWarranty,
  LateApproval,
  LateDiarist,
  LateRectification,
  LateTender,
  OverduePayment,
  OverduePurchase,
  PaymentException,
  UndocumentedReceipt,
  UnplannedMaterial,
  UrgeRecord,
} from '~/services/Supervision/exception';
import type { RootStore } from '~/stores/RootStore';

/** What the screen was opened for. */
export interface ExceptionScreen {
  projectId?: string;
  projectName?: string;
}

type Key = string | null | undefined;

/** How one kind of exception is urged. */
export interface UrgeKind<Row> extends Omit<UrgeRules<Row>, 'lookup' | 'send'> {
  type: string | ((screen: ExceptionScreen) => string);
  /** Names the row in the lookup. */
  keyOf: (row: Row) => Key;
  /** The lookup names the project too. */
  asksInProject?: boolean;
  /** What its service wants to know besides whether it was a call or an urge. */
  bodyOf: (urging: Urging<Row>, screen: ExceptionScreen) => object;
  send: (stores: RootStore, urge: ExceptionUrge) => Promise<unknown>;
}

const isFilled = (value: unknown) => value !== undefined && value !== null;
const filled = (body: object) => Object.fromEntries(Object.entries(body).filter(([, value]) => isFilled(value)));

export function rulesOf<Row>(kind: UrgeKind<Row>, screen: ExceptionScreen, stores: RootStore): UrgeRules<Row> {
  const { type, keyOf, asksInProject, bodyOf, send, ...rules } = kind;
  return {
    ...rules,
    lookup: (row) => ({
      outId: keyOf(row),
      exceptionType: typeof type === 'string' ? type : type(screen),
      ...(asksInProject && { projectId: screen.projectId }),
    }),
    send: (urging) => send(stores, { ...filled(bodyOf(urging, screen)), ...urging.flag }),
  };
}

/** An earlier urge names its object itself. */
const objectOf = (earlier: UrgeRecord | undefined, key: Key) => earlier?.outId || key;

/** Any answer that says something tells of an earlier urge; somebody chosen is called only once that is confirmed. */
const byFirstPerson = {
  isEarlier: (answer: UrgeRecord) => Object.values(answer).some(isFilled),
  confirmsCall: true,
  tellsOfCall: 'never',
  trustsAnyAnswer: true,
} as const;

// Somebody is chosen where nobody has been urged yet.

export const contractTimeOut: UrgeKind<ContractException> = {
  type: ExceptionProjectType.HTCSWQS,
  keyOf: ({ id }) => id,
  bodyOf: ({ row, earlier, person }, { projectId }) => ({
    projectId,
    id: objectOf(earlier, row.id),
    ...person,
    contractName: earlier ? earlier.detailName : row.contractName,
    partyBUnit: earlier ? earlier.affiliatedInfo : row.partyBUnit,
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchContractTimeOutUrge(urge),
};

export const materialsOutOfPlan: UrgeKind<UnplannedMaterial> = {
  type: ExceptionProjectType.JSWCLDQR,
  keyOf: ({ supplierMaterial }) => supplierMaterial,
  asksInProject: true,
  bodyOf: ({ row: { id, supplierMaterial, name, unit }, earlier, person }, { projectId }) => ({
    projectId,
    ...person,
    ...(earlier ? { supplierMaterial: objectOf(earlier, supplierMaterial) } : { id, supplierMaterial, name, unit }),
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchMaterialsOutOfPlanUrge(urge),
};

export const certificateTimeOut: UrgeKind<ExpiringCertificate> = {
  type: ExceptionCompanyType.ZJLQ,
  keyOf: ({ id }) => id,
  bodyOf: ({ row, earlier, person }, { projectId }) => ({ projectId, id: objectOf(earlier, row.id), ...person }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchCertificateUrge(urge),
};

export const insuranceTimeOut: UrgeKind<ExpiringInsurance> = {
  type: ExceptionCompanyType.BXIANLQ,
  keyOf: ({ id }) => id,
  bodyOf: ({ row: { id }, earlier, person, flag }, { projectId }) => ({
    projectId,
    ...person,
    outId: objectOf(earlier, id),
    ...(!earlier && 'whetherCall' in flag && { id }),
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchInsuranceUrge(urge),
};

type OfMaterial = Pick<ExpiringWarranty, 'supplierMaterial' | 'specification' | 'materialName' | 'unitName'>;

const materialOf = ({ supplierMaterial, specification, materialName, unitName }: OfMaterial) => ({
  supplierMaterial,
  specification,
  materialName,
  unitName,
});

export const warrantyTimeOut: UrgeKind<ExpiringWarranty> = {
  ...byFirstPerson,
  type: ExceptionCompanyType.BXIULQ,
  keyOf: ({ supplierMaterial, id }) => supplierMaterial || id,
  asksInProject: true,
  bodyOf: ({ row, person }, { projectId }) => ({ projectId, id: row.id, ...person, ...materialOf(row) }),
  send: ({ exceptionListStore }, urge) => exceptionListStore.fetchWarrantyUrge(urge),
};

export const noDocumentsReceipt: UrgeKind<UndocumentedReceipt> = {
  ...byFirstPerson,
  type: ExceptionProjectType.WDJSH,
  keyOf: ({ supplierMaterial }) => supplierMaterial,
  asksInProject: true,
  bodyOf: ({ row, person }, { projectId }) => ({ projectId, ...person, ...materialOf(row) }),
  send: ({ exceptionListStore }, urge) => exceptionListStore.fetchAbnormalUrge(urge),
};

export const materialPurchaseOverdue: UrgeKind<OverduePurchase> = {
  ...noDocumentsReceipt,
  type: ExceptionProjectType.CLCGCQ,
  tellsOfCall: 'before',
};

/** The payment kinds share one endpoint, which wants the kind's name as well. */
const ofPayment = ({ id, supplierName, contractName }: PaymentException, exceptionType: string, name: string) => ({
  outId: id,
  exceptionType,
  exceptionName: name,
  detailName: supplierName,
  affiliatedInfo: contractName ?? '',
  status: 1,
});

export const paymentNoContract: UrgeKind<PaymentException> = {
  ...byFirstPerson,
  type: ExceptionProjectType.WHTFK,
  keyOf: ({ id }) => id,
  asksInProject: true,
  bodyOf: ({ row, person }, { projectId, projectName }) => ({
    projectId,
    projectName,
    ...ofPayment(row, ExceptionProjectType.WHTFK, '无合同付款'),
    ...person,
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchAddUrge(urge),
};

export const paymentNoOvertime: UrgeKind<OverduePayment> = {
  ...byFirstPerson,
  type: ExceptionProjectType.QSWFK,
  keyOf: ({ id }) => id,
  asksInProject: true,
  bodyOf: ({ row: { id, specification, materialName, unitName, supplierName }, person }, { projectId }) => ({
    projectId,
    ...person,
    id,
    specification,
    materialName,
    unitName,
    supplierName,
  }),
  send: ({ exceptionListStore }, urge) => exceptionListStore.fetchPaymentUrge(urge),
};

// The row says whose task it is.

interface Holder {
  userId?: Key;
  userName?: Key;
  userMobile?: Key;
}

/** Approvals name several people at once. */
const names = (people: Key, one: Key) =>
  String(people)
    .split(/[,，、\s]+/)
    .includes(String(one));

/** An urge of whoever had the task before says nothing about the one who has it now. */
const stillHolds = (answer: UrgeRecord, { userId, userName }: Holder) => {
  if (userId && answer.userId) return names(userId, answer.userId);
  return !userName || !answer.userName || userName === answer.userName || names(userName, answer.userName);
};

const taskOf = <Row>(holderOf: (row: Row) => Holder) => ({
  isEarlier: (answer: UrgeRecord, row: Row) => Boolean(answer.gmtCreated) && stillHolds(answer, holderOf(row)),
  responsible: (row: Row, earlier?: UrgeRecord) => {
    const { userName, userMobile } = holderOf(row);
    return { userName: earlier?.userName || userName, userMobile: earlier?.userMobile || userMobile };
  },
});

export const abarbeitungTimeOut: UrgeKind<LateRectification> = {
  type: ExceptionProjectType.ZGCSWWC,
  keyOf: ({ id }) => id,
  asksInProject: true,
  ...taskOf((row) => ({ userName: row.requiredProcessorName, userMobile: row.phone })),
  bodyOf: ({ row, earlier }, { projectId }) => ({ projectId, id: objectOf(earlier, row.id) }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchAbarbeitungTimeOutUrge(urge),
};

export const safeCheckTimeOut: UrgeKind<OverdueCheck> = {
  type: ExceptionProjectType.ANJCCSWJX,
  keyOf: ({ id }) => id,
  asksInProject: true,
  ...taskOf((row) => ({ userId: row.examinerId, userName: row.examiner })),
  // The urge names the examiner of the row, so he is the one to call.
  responsible: (row, earlier) => ({ userName: earlier?.userName || row.examiner, userMobile: row.examinerPhone }),
  bodyOf: ({ row, earlier }, { projectId }) => ({
    projectId,
    id: objectOf(earlier, row.id),
    checkUserName: row.examiner,
    checkUserId: row.examinerId,
    checkUserPhone: row.examinerPhone,
    name: row.name,
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchSafeCheckTimeOutUrge(urge),
};

export const constructionLogNoWrite: UrgeKind<LateDiarist> = {
  type: ExceptionProjectType.SGRZCSWTX,
  keyOf: ({ id }) => id,
  asksInProject: true,
  ...taskOf((row) => ({ userName: row.userName, userMobile: row.phone })),
  bodyOf: ({ row, earlier }, { projectId }) => ({ projectId, id: objectOf(earlier, row.id) }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchConstructionLogNoWriteUrge(urge),
};

export const approvalTimeOut: UrgeKind<LateApproval> = {
  type: ({ projectId }) => (projectId ? ExceptionProjectType.SPCSWCL : ExceptionCompanyType.SPCS),
  keyOf: ({ processId }) => processId,
  asksInProject: true,
  ...taskOf((row) => ({
    userId: row.nextApproverId,
    userName: row.nextApproverName,
    userMobile: row.nextApproverMobile,
  })),
  bodyOf: ({ row, earlier }) => ({
    processId: objectOf(earlier, row.processId),
    nextApproverId: earlier?.userId || row.nextApproverId,
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchApprovalTimeOutUrge(urge),
};

export const tenderTimeOut: UrgeKind<LateTender> = {
  type: ExceptionCompanyType.TBCS,
  keyOf: ({ taskId }) => taskId,
  ...taskOf((row) => ({ userName: row.assigneeName, userMobile: row.assigneeMobile })),
  bodyOf: ({ row, earlier }) => ({ taskId: objectOf(earlier, row.taskId) }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchTenderTimeOutUrge(urge),
};

export const paymentNoInvoice: UrgeKind<PaymentException> = {
  type: ExceptionProjectType.WFPFK,
  keyOf: ({ id }) => id,
  isEarlier: (answer, row) => stillHolds(answer, { userId: row.operatorId, userName: row.operator }),
  // Whoever was urged before is named, but the one who paid is called and urged.
  responsible: (row, earlier) => ({ userName: earlier?.userName, userMobile: row.phone }),
  bodyOf: ({ row }, { projectId, projectName }) => ({
    projectId,
    projectName,
    ...ofPayment(row, ExceptionProjectType.WFPFK, '无发票付款'),
    userId: row.operatorId,
    userName: row.operator,
    userMobile: row.phone,
  }),
  send: ({ exceptionStore }, urge) => exceptionStore.fetchAddUrge(urge),
};
