import { hostModule } from '~/native/host';
import { isAndroid } from '~/native/platform';

/** Android is asked for one right after the other, up to the first refusal. */
export async function mayUseWaterCamera() {
  if (!isAndroid()) return true;
  const permissions = hostModule('PermissionModule');
  for (const question of ['isCameraPermission', 'isWritePermission', 'isLocationPermission'] as const) {
    const answer = await permissions?.[question]?.();
    if (answer?.isPermission !== 'true') return false;
  }
  return true;
}
