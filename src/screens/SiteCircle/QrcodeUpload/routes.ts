import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { settings } from '~/settings';
import { lightOptions } from '~/theme/headers';

export interface QrcodeUploadRouteParams {
  /** The web page's session and how many photos it takes, both as the code has them. */
  QrcodeUpload: { key: string; max?: string };
}

export const qrcodeUploadRoutes: Routes<QrcodeUploadRouteParams> = {
  QrcodeUpload: route(() => import('./QrcodeUpload'), {
    path: settings.qrcodeUploadPath,
    options: lightOptions('上传照片', {}, true),
  }),
};
