import type { AlbumRouteParams } from '~/screens/SiteCircle/Album/routes';
import type { CameraRouteParams } from '~/screens/SiteCircle/Camera/routes';
import type { CircleRouteParams } from '~/screens/SiteCircle/Circle/routes';
import type { CountdownRouteParams } from '~/screens/SiteCircle/Countdown/routes';
import type { NotesRouteParams } from '~/screens/SiteCircle/Notes/routes';
import type { QrcodeUploadRouteParams } from '~/screens/SiteCircle/QrcodeUpload/routes';
import { file } from '../../service/data/files';
import { handBack, type Samples } from '../types';

const photos = [file('水印照片.jpg')];
const open = { queryType: 'user_all', projectId: 'p1' };

export const siteCircle: Samples<
  AlbumRouteParams &
    CameraRouteParams &
    CircleRouteParams &
    NotesRouteParams &
    CountdownRouteParams &
    QrcodeUploadRouteParams
> = {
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

  CountdownIndex: undefined,
  CountdownDetails: [{ data: { id: 'rectify-1' } }, { data: { id: 'rectify-3', launcherType: 'StatisticsTeamPage' } }],
  Statistics: undefined,
  StatisticsPerson: undefined,
  StatisticsTeamPage: {
    props: { rectifierId: 'u3', rectifierName: '王建军', positionName: ['施工员'], category: 2, total: 4 },
  },

  QrcodeUpload: [{ key: 'web1', max: '9' }, { key: 'gone' }],

  RecordThingsIndex: undefined,
  RecordThingsDetail: { id: 'note1' },
  RecordThingsEdit: [{}, { id: 'note2' }, { data: { localPhotos: photos } }],

  AlbumCategoryIndex: undefined,
  AlbumIndex: [
    {},
    { props: { id: 'my', title: '我的照片', watermarkType: 'my' } },
    { props: { id: '安全隐患', title: '安全隐患', watermarkType: '安全隐患' } },
  ],
  PictureStatisticsIndex: undefined,
  PersonalAlbumsIndex: { props: { id: 'u3', userId: 'u3', orgName: '王建军', positions: ['施工员'], count: 20 } },
  WaterPicturePreView: {
    data: { key: 'photo-0-0', orgName: '陈国强', imageUrl: photos[0].url, self: true },
    onRefresh: handBack,
  },
};
