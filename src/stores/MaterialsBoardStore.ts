import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { MaterialRow } from '~/services/material';
import {
  type BoardMaterialDetail,
  type BoardMaterialRow,
  type BudgetOnlineRow,
  getBoardContract,
  getBoardGoods,
  getBoardMaterialDetailData,
  getBoardPiecemeal,
  getBoardRequest,
  getBoardSettlement,
  getBudgetList,
  getBudgetOnlineList,
  getBudgetOuterList,
  getConnectMaterial,
  getMaterialBoardData,
  getPurchasedList,
  type LinkTarget,
  type MaterialBoardData,
  type OutBudgetMaterialRow,
  PageTypeEnum,
} from '~/services/materialBoard';

/** A project's material budget against what was bought, and the decisions on what was bought beyond it. */
export class MaterialsBoardStore extends BaseStore {
  readonly budgetOnlineStore = this.pagedInProject<BudgetOnlineRow>(getBudgetOnlineList, { source: 1 });
  readonly budgetOuterStore = this.pagedInProject<OutBudgetMaterialRow>(getBudgetOuterList);

  @observableRef accessor selectedMaterial: LinkTarget = {};

  async fetchMaterialBoard(projectId?: string): Promise<MaterialBoardData> {
    return (await getMaterialBoardData(await this.inProject({ projectId }))) ?? {};
  }

  async fetchBoardMaterialDetailData(
    supplierMaterial: string | null | undefined,
    projectId?: string,
  ): Promise<BoardMaterialDetail> {
    return (await getBoardMaterialDetailData(await this.inProject({ supplierMaterial, projectId }))) ?? {};
  }

  /** Takes the row itself: a search may have taken it out of the list since it was chosen. */
  @action changeSelected({ materialName, unit, specification, supplierMaterial }: BudgetOnlineRow) {
    this.selectedMaterial = {
      newName: materialName,
      newUnit: unit,
      newSpecificationType: specification,
      newSupplierMaterial: supplierMaterial,
    };
  }

  @action cleanSelected() {
    this.selectedMaterial = {};
  }

  /** Links the material to the selected one; with none selected it is confirmed as beyond the budget. */
  @floatLoading
  async fetchConnectMaterial(materialInfo: OutBudgetMaterialRow, projectId?: string) {
    const decision = await this.inProject({ ...this.selectedMaterial, ...materialInfo, projectId });
    return getConnectMaterial(decision);
  }

  getBudgetPageStore = () => this.pagedInProject<BoardMaterialRow>(getBudgetList);
  getPurchasedPageStore = () => this.pagedInProject<BoardMaterialRow>(getPurchasedList);
  getBudgetOuterPageStore = () => this.pagedInProject<OutBudgetMaterialRow>(getBudgetOuterList);

  getMaterialDetailPageStore(pageType: number, supplierMaterial: string | null | undefined) {
    switch (pageType) {
      case PageTypeEnum.Request:
        return this.pagedInProject<MaterialRow>(getBoardRequest, { supplierMaterial });
      case PageTypeEnum.Contract:
        return this.pagedInProject<MaterialRow>(getBoardContract, { supplierMaterial, auditStatus: 3 });
      case PageTypeEnum.Piecemeal:
        return this.pagedInProject<MaterialRow>(getBoardPiecemeal, { supplierMaterial });
      case PageTypeEnum.Goods:
        return this.pagedInProject<MaterialRow>(getBoardGoods, { materialCode: supplierMaterial });
      case PageTypeEnum.Settlement:
        return this.pagedInProject<MaterialRow>(getBoardSettlement, { supplierMaterial });
    }
  }
}
