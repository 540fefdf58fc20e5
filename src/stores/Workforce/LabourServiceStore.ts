import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { getBudgetList } from '~/services/Contract/contract';
import * as service from '~/services/Workforce/labour';
import {
  engineeringQuantity,
  type SupplierContract,
  type WorkContentItem,
  type WorkloadRegistration,
} from '~/services/Workforce/labour';

/** What one worker is asked about; a longer list than this isn't shown. */
const MOST_MONTHS = { size: 100, current: 1 };

/** Attendance, wages and settlements of labour workers, and the work that their suppliers have completed. */
export class LabourServiceStore extends BaseStore {
  readonly workerWorkLoadStore = this.pagedInProject<service.MonthAttendanceRow>(service.getMonthAttendanceList);
  readonly monthlySalaryStore = this.pagedInProject<service.MonthlySalaryRecord>(service.getMonthlySalaryList);
  readonly payrollSettlementStore = this.pagedInProject<service.PayrollSettlementRecord>(
    service.getPayrollSettlementList,
  );
  /** Of one contract; see `useOwnList`. */
  readonly workContentStore = this.pagedInProject<WorkContentItem>(({ projectId: _, ...query }) =>
    service.getWorkeContentList(query),
  );

  async fetchWorkerBaseInfo(workerId: string) {
    return (await service.getWorkerBaseInfo(workerId)) ?? {};
  }

  async fetchMonthAttendanceList(worker: { workerId: string; teamId?: string }) {
    return (await service.getMonthAttendanceList(await this.inProject({ ...MOST_MONTHS, ...worker })))?.records ?? [];
  }

  async fetchMonthSettlementList(worker: { workerId: string; teamId?: string }) {
    return (await service.getMonthSettlementList(await this.inProject(worker)))?.list ?? [];
  }

  async fetchWorkerTeamsList() {
    return (await service.getWorkerTeamsList(await this.inProject())) ?? [];
  }

  async fetchSupplierContractList(filters: object): Promise<readonly SupplierContract[]> {
    return (await getBudgetList<SupplierContract>(await this.inProject(filters))) ?? [];
  }

  @floatLoading
  async fetchWorkContentSubmit(registration: WorkloadRegistration) {
    const answer = await engineeringQuantity(await this.inProject(registration));
    // Its approval may wait for the person themselves.
    this.root.homeStore.setRefresh(true);
    return answer;
  }
}
