import { get, post } from '~/utils/ApiClient';

/** A card to which a worker's wages go, or went. */
export interface BankCardRecord {
  id: string;
  openBank?: string | null;
  bankCardNo?: string | null;
}

/** Either a typed number, or the id of an earlier card. */
export const updateBankcardService = (body: { workerId?: string; bankCardNo?: string; bankCardId?: string }) =>
  post('/worker/app/team/bankcard/edit/v1', body);
export const getBankListService = (workerId?: string) =>
  get<readonly BankCardRecord[] | null>('/worker/app/team/bankcard/list/v1', { workerId });
