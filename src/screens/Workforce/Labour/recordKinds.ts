/*
 * Describes each table of labour records as data, so that LabourRecords and LabourRecordSearch
 * need no branches by kind. Both take the store, columns and empty text from it.
 */
import type { TableColumn } from '~/components/table/tableProps';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { LabourServiceStore } from '~/stores/Workforce/LabourServiceStore';
import { attendanceColumns, salaryColumns, settlementColumns, settlementSearchColumns } from './recordColumns';

/** What tells the tables of labour records apart. */
export interface RecordKind {
  listOf: (store: LabourServiceStore) => PagedListStore;
  /**
   * Gets the month as 2024-05, not in the form of writeMonth; the salary and settlement columns
   * ignore it.
   */
  columnsOf: (month: string) => TableColumn[];
  emptyTitle: string;
  /**
   * Without it LabourRecords draws no search bar.
   */
  search?: 'MonthlySalarySearch' | 'PayrollSettlementSearch';
  /** How the service wants the month, 2024-05, to be written. */
  writeMonth?: (month: string) => string;
}

export const attendance: RecordKind = {
  listOf: (store) => store.workerWorkLoadStore,
  columnsOf: attendanceColumns,
  emptyTitle: '暂无考勤记录',
  // 2024-05 becomes 202405; a string pattern replaces the first dash only, and there is just one.
  writeMonth: (month) => month.replace('-', ''),
};
export const salary: RecordKind = {
  listOf: (store) => store.monthlySalaryStore,
  columnsOf: salaryColumns,
  emptyTitle: '暂无工资记录',
  search: 'MonthlySalarySearch',
};
export const settlement: RecordKind = {
  listOf: (store) => store.payrollSettlementStore,
  columnsOf: settlementColumns,
  emptyTitle: '暂无工资记录',
  search: 'PayrollSettlementSearch',
};
/**
 * Shares the store of settlement. The inherited `search` has no effect, as LabourRecordSearch does
 * not read it.
 */
export const settlementSearch: RecordKind = {
  ...settlement,
  columnsOf: settlementSearchColumns,
  emptyTitle: '暂无结算记录',
};
