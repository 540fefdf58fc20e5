import type { RouteName } from '~/navigation/RouteParams';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { darkOptions } from '~/theme/headers';

interface SupplierOffer {
  projectId?: string;
  /** What the screen calls a supplier. */
  name?: string;
  /** One kind of suppliers. */
  supplierType?: number;
  /** A filter that only the service reads. */
  type?: number;
  /** Whether suppliers of every kind can be added, or only of `supplierType`. */
  allType?: boolean;
  onlyType?: boolean;
}

export interface SupplierAddParams extends SupplierOffer {
  /** The supplier joins the company, and no project. */
  isCompany?: boolean;
  /** "MachineSupplierRow" adds a lessor. */
  pagerSource?: string;
  callback?: (supplier: SupplierRecord) => void;
}

interface Chooser {
  onSelect?: (supplier: SupplierRecord) => void;
  /** Marked as chosen. */
  supplierId?: string;
}

export interface SupplierRouteParams {
  /** Returns to `route` after a pick. Without `route` and `onSelect` it starts receiving the supplier's goods. */
  SupplierList: SupplierOffer &
    Chooser & { route?: RouteName; projectName?: string; supplierTypes?: readonly number[] };
  SelectSupplierList: Chooser & Pick<SupplierAddParams, 'supplierType' | 'projectId' | 'isCompany' | 'pagerSource'>;
  SupplierAdd: SupplierAddParams;
  AddCompanySupplier: SupplierAddParams;
  SupplierDetail: { supplierId: string };
}

export const supplierRoutes: Routes<SupplierRouteParams> = {
  SupplierList: route(() => import('./SupplierList'), {
    options: ({ route: { params } }) => ({ title: params.route ? `选择${params.name ?? '供应商'}` : '供应商收料' }),
  }),
  SelectSupplierList: route(() => import('./SelectSupplierList'), { options: darkOptions('选择供应商') }),
  SupplierAdd: route(() => import('./SupplierAdd'), {
    options: ({ route: { params } }) => ({ title: `添加${params.name ?? '供应商'}` }),
  }),
  AddCompanySupplier: route(() => import('./AddCompanySupplier'), {
    options: ({ route: { params } }) => ({ title: `选择公司${params.name ?? '供应商'}` }),
  }),
  SupplierDetail: route(() => import('./SupplierDetail'), { options: { title: '' } }),
};
