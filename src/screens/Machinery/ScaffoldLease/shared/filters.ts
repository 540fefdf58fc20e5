import type { FieldItem } from '~/components/filter/fields';

export const lessorFilter = (projectId: string | undefined): FieldItem => ({
  key: 'supplierId',
  label: '出租商',
  comType: 'supplier',
  supplierType: 1,
  supplierNameKey: '出租商',
  projectId,
});

export const daysFilter = (label: string, keys: readonly [string, string] = ['start', 'end']): FieldItem => ({
  key: 'days',
  label,
  comType: 'date',
  type: 'day',
  keys,
});
