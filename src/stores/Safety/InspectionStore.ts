import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type {
  InspectionFilter,
  InspectionMeasure,
  NewInspection,
  PatrolInspection,
} from '~/services/Safety/inspection';
import * as api from '~/services/Safety/inspection';

/** Patrols over the sites. */
export class InspectionStore extends BaseStore {
  /** What each tab's own list is like; see `useOwnList`. */
  readonly inspectionListStore = this.pagedInProject<PatrolInspection>(api.getInspectionList);

  /** The tabs, with counts that a filter of the first one narrows. */
  async fetchInspectionTypes(projectId?: string, filter?: InspectionFilter, status?: number) {
    return (await api.getInspectionTypes(await this.inProject({ ...filter, status, projectId }))) ?? [];
  }

  async fetchInspectionUsers(params: { projectId?: string; status?: number }) {
    return (await api.getInspectionUsers(await this.inProject(params)))?.list ?? [];
  }

  fetchInspection() {
    return api.getInspection();
  }

  @floatLoading
  fetchInspectionAdd(inspection: NewInspection) {
    return this.changing(api.getInspectionAdd(inspection));
  }

  async fetchInspectionDetail(params: { id: string }) {
    return (await api.getInspectionDetail(params)) ?? {};
  }

  @floatLoading
  fetchInspectionProcess(params: InspectionMeasure & { id: string }) {
    return this.changing(api.getInspectionProcess(params));
  }

  /** The home page counts what waits for the person. */
  private async changing(request: Promise<unknown>) {
    await request;
    this.root.homeStore.setRefresh(true);
  }
}
