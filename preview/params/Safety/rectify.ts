import type { RectifyRouteParams } from '~/screens/Safety/Rectify/routes';
import { detailOf, rectifications } from '../../service/data/rectifications';
import { handBack, type Samples } from '../types';

export const rectify: Samples<RectifyRouteParams> = {
  RectifyDetails: [
    { id: 'rectify-1', onRefresh: handBack },
    { id: 'rectify-2', onRefresh: handBack },
    { id: 'rectify-9' },
    { id: 'rectify-10' },
  ],
  RectifyList: [{ onRefresh: handBack }, { isCompany: true }],
  RectifyOverview: undefined,
  RectifyProjectCreate: [
    { onRefresh: handBack },
    { isSelectProject: true, syncData: { problemDesc: '看台栏杆松动', photos: [] } },
    { syncData: detailOf(rectifications.find('rectify-10')), doRefresh: handBack },
  ],
};
