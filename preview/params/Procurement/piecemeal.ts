import type { PiecemealRouteParams } from '~/screens/Procurement/Piecemeal/routes';
import { handBack, type Samples } from '../types';

const cement = {
  id: 'line3-5',
  supplierMaterial: 'sm5',
  materialName: '普通硅酸盐水泥',
  unit: '吨',
  calledCount: 12.5,
};

export const piecemeal: Samples<PiecemealRouteParams> = {
  CashProcurementDetail: { id: 'doc2-2' },
  PiecemealCreate: [{ initSelectList: [cement], onRefresh: handBack }, { id: 'doc2-3' }],
  PiecemealDetail: { id: 'doc2-3', projectId: 'p1', onRefresh: handBack },
  PiecemealShowList: {},
};
