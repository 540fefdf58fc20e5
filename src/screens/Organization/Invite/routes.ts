import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface InviteRouteParams {
  /** Without a project people are invited into the current one. */
  InviteIndex: { projectId: string; projectName?: string } | undefined;
}

export const inviteRoutes: Routes<InviteRouteParams> = {
  InviteIndex: route(() => import('./InviteIndex'), { options: { headerShown: false } }),
};
