import { computed, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import { getContractHistory, getMachineHistory } from '~/services/Machinery/machinery';
import {
  addNewMaterial,
  addSingleMaterialTrilateralData,
  getMaterialOrigin,
  type MaterialRow,
  materialList,
} from '~/services/Material/material';
import { commitLittleProcurementApply } from '~/services/Procurement/piecemealProcurement';
import {
  getPurchaseDetails,
  getPurchaseRecords,
  type TenderPlan,
  type TenderPlanMaterial,
} from '~/services/Procurement/tenderPlan';

const NOT_LOADED = -1;

/** Where a project's materials come from, additions to its library, and the tender plans. */
export class ProcurementStore extends BaseStore {
  readonly purchaseRecordsStore = this.pagedInWorkspace<TenderPlan>(getPurchaseRecords);
  readonly contractMachineryStore = this.pagedInProject<MaterialRow>(getContractHistory, { materialName: '' });
  readonly inWarehouseMaterialPageStore = this.pagedInProject<MaterialRow>(materialList, { materialName: '' });
  readonly historyMachineryStore = this.pagedInProject<MaterialRow>(getMachineHistory, { materialName: '' });

  @observableRef accessor purchaseData: Partial<TenderPlan> = {};
  @observableRef accessor materialList: readonly TenderPlanMaterial[] = [];
  @observableRef accessor procurementDetailLoading: LoadingFlag;
  @observableRef accessor littleMaterialList: readonly MaterialRow[] = [];
  /** Of the project asked about last; -1 until then. */
  @observable accessor materialOrigin: number | string | null = NOT_LOADED;
  @observableRef accessor newMaterialdata: MaterialRow = {};
  @observableRef accessor addMachine: MaterialRow = {};
  applyDatya: unknown = {};

  private originQuestions = 0;
  private originProjectId: string | undefined;

  /** Whether materials beyond the budget are marked. */
  @computed get isInner() {
    return String(this.materialOrigin) === '1';
  }

  getLittleMaterialPageStore = (params: object) =>
    new PagedListStore<MaterialRow>(materialList, this.root, () => params);

  @pageLoading('procurementDetailLoading')
  async getPurchaseDetails(planId: string) {
    this.keep({ purchaseData: {}, materialList: [] });
    const plan = await getPurchaseDetails({ planId });
    this.keep({ purchaseData: plan ?? {}, materialList: plan?.materialListing?.materials ?? [] });
    return plan;
  }

  @floatLoading
  async commitLittleProcurementApply(apply: object) {
    this.applyDatya = await commitLittleProcurementApply(apply);
  }

  @floatLoading
  async fetchLittleMaterialList(query: object) {
    const page = await materialList({ ...query, current: 1, size: 100 });
    this.keep({ littleMaterialList: page?.records ?? [] });
  }

  async getMaterialOrigin(projectId?: string | null) {
    const question = ++this.originQuestions;
    const project = await this.inProject({ projectId: projectId || undefined });
    const origin = await getMaterialOrigin(project);
    if (question === this.originQuestions) {
      this.originProjectId = project.projectId;
      this.keep({ materialOrigin: origin });
    }
    return origin;
  }

  /** What a project's new materials are sent with: its origin, loaded if need be, or nothing when it has none. */
  async originField(projectId?: string | null): Promise<{ origin?: number | string }> {
    const project = await this.inProject({ projectId: projectId || undefined });
    const isKnown = this.materialOrigin !== NOT_LOADED && this.originProjectId === project.projectId;
    const origin = isKnown ? this.materialOrigin : await this.getMaterialOrigin(project.projectId);
    return origin && origin !== NOT_LOADED ? { origin } : {};
  }

  @floatLoading
  async addNewMaterial(material: MaterialRow) {
    const projectId = this.root.isProjectIdentity() ? await this.root.getProjectId() : '';
    this.keep({ newMaterialdata: (await addNewMaterial({ ...material, projectId })) ?? {} });
  }

  @floatLoading
  async addNewMachine(machine: MaterialRow) {
    const created = await addSingleMaterialTrilateralData(machine);
    this.keep({ addMachine: created ?? {} });
    return created;
  }
}
