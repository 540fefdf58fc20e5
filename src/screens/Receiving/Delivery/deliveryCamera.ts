import { hostModule } from '~/native/host';
import { isIOS } from '~/native/platform';
import { uriPrefix } from '~/utils/links';
import type { DeliveryParams } from './routes';

/** The host reads Chinese as it stands, so only what would break the query is encoded. */
const inQuery = (value: string) => value.replace(/[%&#]/g, encodeURIComponent);

/** Hands over to the host's own camera for deliveries; all that follows happens there. */
export function navToTakeReceivingPhotos(params: DeliveryParams) {
  const { projectId = '', projectName = '', supplierId } = params;
  const supplierName = params.supplierName ?? '';
  if (isIOS()) {
    const delivery = { supplierName, supplierId, projectId, projectName };
    const query = Object.entries(delivery).map(([name, value]) => `${name}=${inQuery(String(value))}`);
    const link = `${uriPrefix}procurement/takeReceivingPhotos?${query.join('&')}`;
    hostModule('NavigationModule')?.performActionWithUrl?.(link);
  } else {
    const supplier = supplierId && String(supplierId);
    hostModule('QVRCameraModule')?.takePreReceivingOrderPhotos?.(
      supplierName,
      supplier,
      String(projectId),
      projectName,
    );
  }
}
