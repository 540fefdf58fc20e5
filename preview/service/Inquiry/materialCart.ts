import type { MaterialInquiry } from '~/services/Inquiry/materialCart';
import { afterAWhile } from '../afterAWhile';
import { collection } from '../collection';
import { quote } from '../data/categoryInquiries';
import { now, timeAgo } from '../data/dates';
import { materials } from '../data/materials';
import type { Endpoints } from '../types';

const inquiries = collection<MaterialInquiry & { projectId: string }>(
  [{ id: 'inquiry1', projectId: 'p1', gmtCreate: timeAgo(2), itemList: [{ ...materials[3], applyCount: 560 }] }],
  { name: '询价', prefix: 'inquiry' },
);

export const materialCart: Endpoints = {
  'POST /contract/app/inquiry/inInquiryList/v1': ({ projectId, ...paging }) => inquiries.page(paging, { projectId }),
  'POST /contract/purchase/inquiry/add/v1': ({ projectId, itemList }) => {
    afterAWhile(() => {
      for (const row of itemList) quote(projectId, row);
    });
    return inquiries.add({ projectId, itemList, gmtCreate: now() }).id;
  },
  'POST /contract/app/inquiry/cancel/v1': ({ id }) => inquiries.remove(id),
};
