import { mayUse } from '~/native/rights';

/** What the host's watermark camera needs. */
export const mayUseWaterCamera = () => mayUse('isCameraPermission', 'isWritePermission', 'isLocationPermission');
