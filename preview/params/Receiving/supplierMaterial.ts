import type {
  SupplierMaterialRouteParams,
  SupplierMaterialSearchRouteParams,
} from '~/screens/Receiving/BySupplier/routes';
import { handBack, type Samples } from '../types';

const supplier = { supplierId: 's3', supplierName: '杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）' };
const sand = { id: 'mt6', materialName: '黄砂', specification: '中砂', unit: '吨', receiptType: 2, residueCount: 120 };

export const supplierMaterial: Samples<SupplierMaterialRouteParams & SupplierMaterialSearchRouteParams> = {
  CreateReceivingOrder: [
    { ...supplier, status: 1, selectedMaterial: [sand] },
    { draftId: 'draft1', status: 1 },
    { draftId: 'receipt5', status: 2 },
  ],
  SupplierMaterialList: { ...supplier, initialSelectItems: [sand], onConfirm: handBack },
  SupplierMaterialMain: supplier,
  SupplierMaterialSearch: {},
};
