import type { MaterialApplyRouteParams } from '~/screens/Procurement/Application/routes';
import { handBack, type Samples } from '../types';

export const materialApply: Samples<MaterialApplyRouteParams> = {
  MaterialApply: [{ draftId: 'apply1' }, {}, { id: 'apply4', reset: true }],
  MaterialApplyAdd: [{}, { name: '扎丝', callback: handBack }],
  MaterialApplyApply: { id: 'apply3', isDetail: true },
  MaterialApplyDraft: {},
  MaterialApplyDraftResult: { draftId: 'apply1' },
  MaterialApplyList: {},
  MaterialApplyRecord: {},
  MaterialApplyResult: { id: 'apply2', processId: 'wf-apply2' },
  MaterialApplySearch: [
    { hasRecords: true },
    { type: 'SupplierMaterialMain', sourcePageType: 1, hiddenDraft: true, title: '添加材料', callback: handBack },
  ],
};
