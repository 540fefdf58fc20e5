import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface TailingRecordRouteParams {
  TailingRecord: undefined;
  TailingRecordDetail: {
    /** Of the transfer order. */
    id: string;
    /** Called once the order was taken in or revoked. */
    onRefresh?: () => unknown;
    /** Doesn't offer to revoke what has just been sent. */
    show?: boolean;
  };
}

export const tailingRecordRoutes: Routes<TailingRecordRouteParams> = {
  TailingRecord: route(() => import('./TailingRecord'), { options: darkOptions('调拨记录') }),
  TailingRecordDetail: route(() => import('./TailingRecordDetail'), { options: darkOptions('调拨记录') }),
};
