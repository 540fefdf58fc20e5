import type { Fault } from '~/components/form/faults';
import type { SupplierDraft, SupplierRecord } from '~/services/Procurement/supplier';
import { Toast } from '~/utils/feedback';
import { findLabel } from '~/utils/labels';
import type { SupplierAddParams } from './routes';

export const isDisabled = (supplier: SupplierRecord) => Number(supplier.disableStatus) === 1;

/** Whether the supplier may be chosen; says so when not. */
export function accepts(supplier: SupplierRecord) {
  if (isDisabled(supplier)) Toast.show('该供应商已被禁用');
  return !isDisabled(supplier);
}

export function withMainContact(supplier: SupplierRecord): SupplierRecord {
  const main = supplier.contactsInfo?.[0];
  return {
    ...supplier,
    contactUser: supplier.contactUser ?? main?.contactUser ?? '',
    contactPhone: supplier.contactPhone ?? main?.contactPhone ?? '',
  };
}

const LESSOR = 1;

/** The types that the caller has decided on, if it has. */
export function fixedTypes({ pagerSource, supplierType, onlyType }: SupplierAddParams) {
  if (pagerSource === 'MachineSupplierRow') return [LESSOR];
  const type = Number(supplierType);
  return onlyType && findLabel('supplierTypes', type) ? [type] : undefined;
}

/** The first thing that keeps a typed supplier from being saved. */
export function faultOfSupplier(
  { name, contactPhone, supplierTypes: types }: SupplierDraft,
  noun: string,
): Fault | undefined {
  if (!name?.trim()) return ['name', `请输入${noun}名称`];
  if (contactPhone && contactPhone.length !== 11) return ['contactPhone', '请输入正确电话号码'];
  if (!types?.length) return ['supplierTypes', `请选择${noun}类型`];
}
