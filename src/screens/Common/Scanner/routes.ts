import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

/** What a code told that leads to the service's web pages. */
export interface ScanResult {
  /** The page, for example "invitation.html". */
  key: string;
  /** The query as it stands in the code. */
  params: Record<string, string | undefined>;
}

export interface ScannerRouteParams {
  QrcodeScanner: { onRead?: (result: ScanResult) => void } | undefined;
}

export const scannerRoutes: Routes<ScannerRouteParams> = {
  QrcodeScanner: route(() => import('./QrcodeScanner'), { options: lightOptions('二维码') }),
};
