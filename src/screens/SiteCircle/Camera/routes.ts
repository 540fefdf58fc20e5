import type { LocalFile } from '~/components/media/picking';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface CameraRouteParams {
  WaterCamera:
    | {
        /** Gets one photo, after which the camera closes. Without it photos are shared from here. */
        onConfirm?: (shot: { data: LocalFile; watermarkData: object }) => void;
      }
    | undefined;
}

export const cameraRoutes: Routes<CameraRouteParams> = {
  WaterCamera: route(() => import('./WaterCamera'), {
    path: 'custom/waterCamera',
    options: { headerShown: false, title: '水印相机' },
  }),
};
