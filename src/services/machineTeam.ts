import { post } from '../utils/ApiClient';

/** A machine that the project leases by the day. */
export interface LeaseMachine {
  materialName: string;
}

export const getDailyLeaseMachineList = (params?: object) =>
  post<{ records?: LeaseMachine[] | null } | null>('/category/daily/lease/material/list', params);
