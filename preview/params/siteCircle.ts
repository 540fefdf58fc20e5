import type { CameraRouteParams } from '~/screens/SiteCircle/Camera/routes';
import type { CircleRouteParams } from '~/screens/SiteCircle/Circle/routes';
import { file } from '../service/data/files';
import { handBack, type Samples } from './types';

const photos = [file('水印照片.jpg')];
const open = { queryType: 'user_all', projectId: 'p1' };

export const siteCircle: Samples<CameraRouteParams & CircleRouteParams> = {
  WaterCamera: [{}, { onConfirm: handBack }],

  CircleIndex: undefined,
  CirclePublish: [
    {},
    { isShare: true, data: { id: 'note1', content: '配电箱门未上锁', photos } },
    { isShare: true, type: 'watermark', data: { photos } },
  ],
  CirclePerson: { userId: 'u3', username: '王建军' },
  CircleMessage: undefined,
  CircleDetail: [{ id: 'moment1' }, { id: 'gone' }],
  CircleList: [
    { ...open, info: '还有8个未整改问题', query: { ...open, status: 0 } },
    { title: '王建军未整改问题', query: { ...open, status: 0, targetUserId: 'u3', queryType: 'user_all,at_user' } },
  ],
  CirclePersonTotal: open,
};
