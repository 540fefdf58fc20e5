import type { FormProject } from '~/components/hooks/useFormProject';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialCategoryNode } from '~/services/Receiving/receiving';
import { lightOptions } from '~/theme/headers';

/** Whose materials they are, and the open order that waits for one, if any. */
interface ForOrder extends FormProject {
  onPick?: (material: MaterialRow) => void;
}

export interface ReceivingOrderRouteParams {
  ReceivingOrderList: { projectId?: string };
  ReceivingOrder: {
    /** 0 starts a new order, any other loads the order `id`. */
    receiptStatus?: number | null;
    id?: string;
    receiptCode?: string | null;
    /** What a new order starts with. */
    sourceType?: number;
    selectedMaterial?: readonly MaterialRow[];
    supplierId?: string;
    supplierName?: string;
    projectId?: string;
    projectName?: string;
    onRefresh?: () => unknown;
  };
  /** The first level has neither `data` nor `title`. */
  SelectMaterialCategory: ForOrder & { data?: readonly MaterialCategoryNode[]; title?: string };
  /** The materials of the category `id`, page by page or all at once. */
  SearchMaterialList: ForOrder & { id: string; title?: string };
  CategoryMaterialPicker: { id: string };
  MaterialReceipt: { projectId?: string };
  MaterialReceiptDetail: { id: string; isShowInvalid?: boolean; onRefresh?: () => unknown };
}

export const receivingOrderRoutes: Routes<ReceivingOrderRouteParams> = {
  ReceivingOrderList: route(() => import('./ReceivingOrderList'), {
    path: 'receiving/orders',
    options: { title: '收料单' },
  }),
  ReceivingOrder: route(() => import('./ReceivingOrder'), {
    options: ({ route: { params } }) => ({ title: params.receiptCode ? `收料单${params.receiptCode}` : '新建收料单' }),
  }),
  SelectMaterialCategory: route(() => import('./MaterialCategoryPicker'), {
    path: 'receiving/index',
    options: (props) => lightOptions(props.route.params.title || '无单据收料')(props),
  }),
  SearchMaterialList: route(() => import('./CategoryMaterialSearch'), {
    options: ({ route: { params } }) => ({ title: params.title || '选择材料' }),
  }),
  CategoryMaterialPicker: route(() => import('./CategoryMaterialPicker'), {
    path: 'receiving/categoryMaterials',
    options: lightOptions('选择材料'),
  }),
  MaterialReceipt: route(() => import('./ReceivingOrderRecords'), { options: { title: '收料单' } }),
  MaterialReceiptDetail: route(() => import('./MaterialReceiptDetail'), { options: { title: '收料单明细' } }),
};
