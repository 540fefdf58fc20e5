import type { MaterialRow } from '~/services/Material/material';
import { post } from '~/utils/ApiClient';
import type { StockDocument } from './stock';

// The service takes stock in by two groups of endpoints; the app uses the one in `warehouse.ts`.
export const getDistributionMaterials = (query: object) =>
  post('/category/app/stockIn/item/toDistribute/list/v1', query);
export const addReceivingOrderInWarehouse = (document: object) =>
  post<StockDocument | null>('/category/app/stockIn/receipt/add/v1', document);
export const returnMaterialInWarehouse = (document: object) =>
  post<StockDocument | null>('/category/app/stockIn/return/add/v1', document);
export { addDirectOrderInWarehouse as addMaterialInWarehouse } from './stock';
export const addNewMaterial = (material: MaterialRow) =>
  post<MaterialRow | null>('/category/supplier/material/app/addByStock/v1', material);
