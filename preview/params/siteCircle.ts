import type { CameraRouteParams } from '~/screens/SiteCircle/Camera/routes';
import { handBack, type Samples } from './types';

export const siteCircle: Samples<CameraRouteParams> = {
  WaterCamera: [{}, { onConfirm: handBack }],
};
