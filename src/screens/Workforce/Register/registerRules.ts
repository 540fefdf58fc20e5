import dayjs from 'dayjs';
import type { WorkContentItem, WorkloadRegistration } from '~/services/Workforce/labour';
import { regExp } from '~/utils/amounts';

/** What tells the registers of the two kinds of suppliers apart. */
export interface RegisterKind {
  pageType: 'LabourServiceRegister' | 'PartContractRegister';
  supplierType: number;
  contracts: object;
  type: number;
}

const inForce = { effectiveStatus: 1, inVoided: [], status: 1, type: 2 };

export const labour: RegisterKind = {
  pageType: 'LabourServiceRegister',
  supplierType: 3,
  contracts: { ...inForce, category: 3 },
  type: 2,
};
export const subcontract: RegisterKind = {
  pageType: 'PartContractRegister',
  supplierType: 2,
  contracts: { ...inForce, category: 2 },
  type: 4,
};

/** A row of the table; the same content can stand in it twice. */
export interface ContentRow extends WorkContentItem {
  key: number;
  completeCount?: string;
}

export type RegisterForm = Omit<WorkloadRegistration, 'items' | 'type' | 'projectId'> & {
  items: readonly ContentRow[];
};

export const emptyForm: RegisterForm = { contractId: '', contractName: '', items: [] };

/** What keeps the form from being sent, the first fault from above. */
export function faultOfForm({ supplierId, periodStart, periodEnd, items }: RegisterForm) {
  if (!supplierId) return '请选择供应商';
  if (!periodStart) return '请选择起始时间';
  if (!periodEnd) return '请选择截止时间';
  if (dayjs(periodEnd).isBefore(periodStart, 'day')) return '截止时间早于开始时间';
  if (!items.length) return '请选择工作内容';
  if (items.some(({ unit }) => unit === undefined || unit === null)) return '请输入工作内容单位';
  if (items.some(({ completeCount }) => !regExp.Reg_Number.test(completeCount ?? ''))) return '本期完成工作量错误';
}
