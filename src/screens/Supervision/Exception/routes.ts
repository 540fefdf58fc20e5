import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { LaunchType, launchLabels } from '~/screens/Supervision/shared/exceptionKinds';
import type { ExcessMaterial } from '~/services/Supervision/exception';
import { darkOptions, lightOptions } from '~/theme/headers';

/** Without a project the company's kinds are about the current one. */
interface OfProject {
  projectId?: string;
}

interface OfNamedProject extends OfProject {
  projectName?: string;
}

/** `title` is the name of the kind. */
interface OfKind extends OfProject {
  title?: string;
}

export interface ExceptionRouteParams {
  AbarbeitungTimeOut: OfKind;
  /** Without a project, the approvals of the whole company. */
  ApprovalTimeOut: OfKind;
  CertificateTimeOut: OfProject;
  ConstructionLogNoWrite: OfKind;
  ContractNoApproval: OfProject;
  ContractOverpay: OfProject;
  ContractTimeOut: OfProject;
  /** `excType` is a `LaunchType`. */
  ExceptionOverview: { excType?: string };
  InsuranceTimeOut: OfProject;
  MaterialOvercharge: OfKind;
  MaterialOverchargeDetail: { data: ExcessMaterial };
  MaterialPurchaseOverdue: OfKind;
  MaterialsOutOfPlan: OfKind;
  NoDocumentsReceipt: OfKind;
  OtherExceptionReminders: undefined;
  PaymentApply: OfNamedProject;
  PaymentNoApply: OfNamedProject;
  PaymentNoContract: OfNamedProject;
  PaymentNoInvoice: OfNamedProject;
  PaymentNoOvertime: OfNamedProject;
  /** `title` is the project's name; `isEliminate` 2 shows its reminders. */
  ProjectList: { projectId: string; title?: string; excType?: string; isEliminate?: number };
  SafeCheckTimeOut: OfKind;
  TenderTimeOut: OfProject;
  WarrantyTimeOut: OfKind;
}

const titled = (fallback: string) => (props: { route: { params: { title?: string } } }) =>
  darkOptions(props.route.params.title || fallback)(props);

export const exceptionRoutes: Routes<ExceptionRouteParams> = {
  AbarbeitungTimeOut: route(() => import('./overdue/AbarbeitungTimeOut'), { options: darkOptions('整改未完成') }),
  ApprovalTimeOut: route(() => import('./overdue/ApprovalTimeOut'), { options: darkOptions('审批超时未处理') }),
  CertificateTimeOut: route(() => import('./expiry/CertificateTimeOut'), { options: darkOptions('证件临期未更改') }),
  ConstructionLogNoWrite: route(() => import('./overdue/ConstructionLogNoWrite'), {
    options: darkOptions('施工日志未填写'),
  }),
  ContractNoApproval: route(() => import('./contract/ContractNoApproval'), {
    options: darkOptions('合同未审批直接签署'),
  }),
  ContractOverpay: route(() => import('./contract/ContractOverpay'), { options: darkOptions('合同超付') }),
  ContractTimeOut: route(() => import('./contract/ContractTimeOut'), { options: darkOptions('合同超时未签署') }),
  ExceptionOverview: route(() => import('./overview/ExceptionOverview'), {
    path: 'supervision/exceptions',
    options: (props) =>
      lightOptions(launchLabels[props.route.params.excType ?? ''] ?? launchLabels[LaunchType.YCQD])(props),
  }),
  InsuranceTimeOut: route(() => import('./expiry/InsuranceTimeOut'), { options: darkOptions('保险临期未处理') }),
  MaterialOvercharge: route(() => import('./material/MaterialOvercharge'), { options: titled('材料超收') }),
  MaterialOverchargeDetail: route(() => import('./material/MaterialOverchargeDetail'), {
    options: darkOptions('材料超收'),
  }),
  MaterialPurchaseOverdue: route(() => import('./material/MaterialPurchaseOverdue'), {
    options: titled('材料采购超期'),
  }),
  MaterialsOutOfPlan: route(() => import('./material/MaterialsOutOfPlan'), { options: darkOptions('预算外材料') }),
  NoDocumentsReceipt: route(() => import('./material/NoDocumentsReceipt'), {
    options: titled('无单据收货'),
  }),
  OtherExceptionReminders: route(() => import('./overview/OtherExceptionReminders'), {
    path: 'supervision/reminders',
    options: lightOptions('其他异常提醒'),
  }),
  PaymentApply: route(() => import('./payment/PaymentApply'), { options: darkOptions('付款超申请金额') }),
  PaymentNoApply: route(() => import('./payment/PaymentNoApply'), { options: darkOptions('无申请付款') }),
  PaymentNoContract: route(() => import('./payment/PaymentNoContract'), { options: darkOptions('无合同付款') }),
  PaymentNoInvoice: route(() => import('./payment/PaymentNoInvoice'), { options: darkOptions('无发票付款') }),
  PaymentNoOvertime: route(() => import('./payment/PaymentNoOvertime'), { options: lightOptions('超时未付款') }),
  ProjectList: route(() => import('./overview/ProjectList'), { options: titled('项目异常') }),
  SafeCheckTimeOut: route(() => import('./overdue/SafeCheckTimeOut'), { options: darkOptions('安全检查超时') }),
  TenderTimeOut: route(() => import('./overdue/TenderTimeOut'), { options: darkOptions('投标超时未处理') }),
  WarrantyTimeOut: route(() => import('./expiry/WarrantyTimeOut'), { options: titled('保修临期未处理') }),
};
