import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { InProject } from '~/screens/Receiving/Sheet/routes';
import type { MaterialRow } from '~/services/Material/material';
import { darkOptions } from '~/theme/headers';
import type { Selection } from './Selection';

interface Receipt extends InProject {
  supplierId?: string;
  supplierName?: string | null;
  /** A draft or, with `status` 2, a submitted receipt. */
  draftId?: string;
  status?: number;
}

interface SelectionParams extends Receipt {
  supplierId: string;
  /** The rows that the receipt holds; they are chosen at first. */
  initialSelectItems?: readonly MaterialRow[];
  /** Gets all that is chosen; without it a new receipt is begun. */
  onConfirm?: (rows: MaterialRow[]) => void;
}

export interface SupplierMaterialRouteParams {
  CreateReceivingOrder: Receipt & {
    selectedMaterial?: readonly MaterialRow[];
    receiptStatus?: number;
    sourceType?: number;
    /** Told when the receipt has been saved or deleted. */
    onRefresh?: () => unknown;
  };
  SupplierMaterialList: SelectionParams;
  SupplierMaterialMain: SelectionParams;
}

export interface SupplierMaterialSearchRouteParams {
  /** Ticks in the selection below. */
  SupplierMaterialSearch: { selection?: Selection; projectId?: string };
}

const selection = () => import('./SupplierMaterialMain');

export const supplierMaterialRoutes: Routes<SupplierMaterialRouteParams> = {
  CreateReceivingOrder: route(() => import('./CreateReceivingOrder'), { options: darkOptions('提交收料') }),
  SupplierMaterialList: route(selection, { options: darkOptions('收料') }),
  SupplierMaterialMain: route(selection, { options: darkOptions('收料') }),
};

export const supplierMaterialSearchRoutes: Routes<SupplierMaterialSearchRouteParams> = {
  SupplierMaterialSearch: route(() => import('./SupplierMaterialSearch')),
};
