import type { PageQuery } from '../framework/PagedListStore';
import { post } from '../utils/ApiClient';

/** A machine that the project leases by the day. */
export interface LeaseMachine {
  materialName: string;
}

export const getDailyLeaseMachineList = (params?: object) =>
  post<{ records?: LeaseMachine[] | null } | null>('/category/daily/lease/material/list', params);

export const getContractHistory = (query: PageQuery) => post('/contract/budget/material/countAssort/page/v2', query);
export const getMachineHistory = (query: PageQuery) => post('/category/mechanical/workload/history/v1', query);
