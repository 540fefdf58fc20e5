/*
 * Grants two purchase permissions and answers the apply channel with the text 'true'.
 */
import type { Endpoints } from '../types';

export const procurement: Endpoints = {
  'POST /auth/app/resource/tenantHasPermission': () => ({ piecemeal_create: true, inquiry_cashProcurement: true }),
  'POST /contract/purchase/piecemeal/applyChannel/v1': () => 'true',
};
