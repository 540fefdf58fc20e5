import { push } from '~/navigation/navigate';
import { ExceptionCompanyType, ExceptionProjectType } from '~/screens/Supervision/shared/exceptionKinds';
import type { ExceptionKindCount } from '~/services/Supervision/exception';

/** Opens the list of one of the company's kinds; of an unknown one nothing. */
export function openCompanyKind({ type }: ExceptionKindCount) {
  switch (type) {
    case ExceptionCompanyType.ZJLQ:
      return push('CertificateTimeOut', {});
    case ExceptionCompanyType.BXIULQ:
      return push('WarrantyTimeOut', {});
    case ExceptionCompanyType.BXIANLQ:
      return push('InsuranceTimeOut', {});
    case ExceptionCompanyType.TBCS:
      return push('TenderTimeOut', {});
    case ExceptionCompanyType.SPCS:
      return push('ApprovalTimeOut', {});
  }
}

const ofProject = {
  [ExceptionProjectType.HTWSPZJQS]: 'ContractNoApproval',
  [ExceptionProjectType.HTCSWQS]: 'ContractTimeOut',
  [ExceptionProjectType.HTCF]: 'ContractOverpay',
} as const;

const ofNamedProject = {
  [ExceptionProjectType.FKCSQJE]: 'PaymentApply',
  [ExceptionProjectType.WFPFK]: 'PaymentNoInvoice',
  [ExceptionProjectType.WHTFK]: 'PaymentNoContract',
  [ExceptionProjectType.WSQFK]: 'PaymentNoApply',
  [ExceptionProjectType.QSWFK]: 'PaymentNoOvertime',
} as const;

const underKindName = {
  [ExceptionProjectType.CLCGCQ]: 'MaterialPurchaseOverdue',
  [ExceptionProjectType.CLCS]: 'MaterialOvercharge',
  [ExceptionProjectType.WDJSH]: 'NoDocumentsReceipt',
  [ExceptionProjectType.ZGCSWWC]: 'AbarbeitungTimeOut',
  [ExceptionProjectType.SGRZCSWTX]: 'ConstructionLogNoWrite',
  [ExceptionProjectType.SPCSWCL]: 'ApprovalTimeOut',
  [ExceptionProjectType.JSWCLDQR]: 'MaterialsOutOfPlan',
  [ExceptionProjectType.ANJCCSWJX]: 'SafeCheckTimeOut',
} as const;

const isIn = <Table extends object>(table: Table, type: PropertyKey): type is keyof Table => Object.hasOwn(table, type);

/** Opens the list of one of a project's kinds; of an unknown one nothing. */
export function openProjectKind({ type, name, projectId }: ExceptionKindCount, projectName?: string) {
  const project = { projectId: projectId ?? undefined };
  if (!type) return;
  if (isIn(ofProject, type)) push(ofProject[type], project);
  else if (isIn(ofNamedProject, type)) push(ofNamedProject[type], { ...project, projectName });
  else if (isIn(underKindName, type)) push(underKindName[type], { ...project, title: name ?? undefined });
}
