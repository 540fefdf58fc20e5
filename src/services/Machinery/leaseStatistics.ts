import type { MaterialRow } from '~/services/Material/material';
import { post } from '~/utils/ApiClient';
import type { MachineRegisterSheet } from './machinery';

type Figure = number | string | null;
type Rows<Row> = readonly Row[] | null;

export interface Lessor {
  supplierId?: string | null;
  supplierName?: string | null;
}

/** What one machine has worked in one register mode. */
export type MachineWorkloadStat = MaterialRow &
  Lessor & { periodTypeText?: string | null; periodTypeUnit?: string | null; workingHours?: Figure };

export interface MachineStatGroup extends Lessor {
  workloads?: Rows<MachineWorkloadStat>;
}

export type ScaffoldStatRow = MaterialRow &
  Lessor & {
    leaseInSum?: Figure;
    leaseOutSum?: Figure;
    /** Not yet given back. */
    leaseSumSub?: Figure;
    leaseRepairCount?: Figure;
  };

export interface OtherLeaseStatRow extends Lessor {
  quantity?: Figure;
  totalPrice?: Figure;
}

/** A sheet or document behind a total. */
export interface StatisticDetailItem {
  id: string;
  name?: string | null;
  content?: string | null;
  date?: string | null;
  jobDate?: string | null;
  count?: Figure;
  workingHours?: Figure;
  totalPrice?: Figure;
  periodTypeUnit?: string | null;
}

export interface RepairCount {
  repairName?: string | null;
  count?: Figure;
}

export type RepairedItem = MaterialRow & { leaseRepairList?: Rows<RepairCount> };

export interface RepairClassStatistic {
  scaffoldLeaseStatisticRepair?: Rows<RepairedItem>;
  total?: Rows<RepairCount>;
}

export const getMechanicalStatisticList = (query: object) =>
  post<Rows<MachineStatGroup>>('/category/mechanical/workload/getSupplierAndStat/v1', query);
export const getMechanicalStatisticDetailList = (query: object) =>
  post<Rows<StatisticDetailItem>>('/category/mechanical/workload/getWorkloadList/v1', query);
export const getMachineDetail = (query: { id: string }) =>
  post<MachineRegisterSheet | null>('/category/mechanical/workload/get/v1', query);

export const getLeaseStatisticList = (query: object) =>
  post<Rows<ScaffoldStatRow>>('/category/scaffold/lease/statistic/list', query);
export const getLeaseStatisticDetailList = (query: object) =>
  post<Rows<StatisticDetailItem>>('/category/scaffold/lease/statistic/detail', query);
export const getRepairClassStatisticList = (query: object) =>
  post<RepairClassStatistic | null>('/category/scaffold/lease/statistic/supplier/repair/detail/app', query);

export const getLeaseOtherStatisticList = (query: object) =>
  post<Rows<OtherLeaseStatRow>>('/category/otherFees/getSupplierStat/v1', query);
export const getOtherStatisticDetailList = (query: object) =>
  post<Rows<StatisticDetailItem>>('/category/otherFees/getOtherFeesList/v1', query);
