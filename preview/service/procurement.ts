import type { PurchaseDocument } from '../../src/services/approval';
import { suppliers } from './data/suppliers';
import { type Endpoints, page } from './types';

const materials = ['水泥、黄砂', '铁钉、扎丝、安全帽、反光背心、手套等劳保用品', 'PVC 排水管', '照明灯具'];

const documents = (count: number, type: number): PurchaseDocument[] =>
  Array.from({ length: count }, (_, i) => ({
    id: `doc${type}-${i + 1}`,
    type,
    calledDate: `2026-03-${String(28 - (i % 28)).padStart(2, '0')}`,
    purchaseAmount: [999.5, 100, 3260, 845.2][i % 4],
    supplierName: suppliers[(i + type) % 4].supplierName,
    materialNameJoin: materials[(i + type) % materials.length],
  }));

const orders = documents(3, 1);

const withMaterial = (rows: PurchaseDocument[], name = '') =>
  rows.filter(({ materialNameJoin }) => materialNameJoin?.includes(name));

export const procurement: Endpoints = {
  'POST /auth/app/resource/tenantHasPermission': () => ({ piecemeal_create: true, inquiry_cashProcurement: true }),
  'POST /contract/purchase/piecemeal/applyChannel/v1': () => 'true',
  'POST /contract/material/purchase/reimburseList': ({ name, ...paging }) => page(withMaterial(orders, name), paging),
};
