import type { VisitRouteParams } from '~/screens/ClockIn/Visit/routes';
import { VisitDraftStatus } from '~/screens/ClockIn/Visit/VisitDraftStatus';
import { daysAgo } from '../../service/data/dates';
import { fileUrl } from '../../service/data/files';
import { people } from '../../service/data/people';
import { handBack, type Samples } from '../types';

const NEW = VisitDraftStatus.NEW;

export const visit: Samples<VisitRouteParams> = {
  VisitDraftListScreen: undefined,
  VisitDraft: [
    { status: NEW, newUploadedImages: [fileUrl('公司大门.jpg')], beginTime: Date.now(), onRefresh: handBack },
    { status: VisitDraftStatus.EDIT, id: 'visit1', onRefresh: handBack },
  ],
  VisitCompanyList: { onSelect: handBack },
  PeopleListScreen: {
    items: people.slice(1, 4).map(({ userName, avatar }) => ({ orgName: userName, avatar })),
  },
  SalesDailyScreen: undefined,
  MarketDailyList: { id: 'u1', userName: '陈国强销售日报' },
  MarketDailyDetail: { id: `u1_${daysAgo(1)}`, userName: '陈国强拜访记录' },
};
