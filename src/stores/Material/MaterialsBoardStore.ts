import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { MaterialRow } from '~/services/Material/material';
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
  type MaterialBoardData,
  type OutBudgetMaterialRow,
  PageTypeEnum,
} from '~/services/Material/materialBoard';

/** A project's material budget against what was bought, and the decisions on what was bought beyond it. */
export class MaterialsBoardStore extends BaseStore {
  /** What each screen's own lists are like; see `useOwnList`. */
  readonly budgetOnlineStore = this.pagedInProject<BudgetOnlineRow>(getBudgetOnlineList, { source: 1 });
  readonly budgetOuterStore = this.pagedInProject<OutBudgetMaterialRow>(getBudgetOuterList);

  async fetchMaterialBoard(projectId?: string): Promise<MaterialBoardData> {
    return (await getMaterialBoardData(await this.inProject({ projectId }))) ?? {};
  }

  async fetchBoardMaterialDetailData(
    supplierMaterial: string | null | undefined,
    projectId?: string,
  ): Promise<BoardMaterialDetail> {
    return (await getBoardMaterialDetailData(await this.inProject({ supplierMaterial, projectId }))) ?? {};
  }

  /** Links the material to one of the budget; without a target it is confirmed as beyond the budget. */
  @floatLoading
  async fetchConnectMaterial(materialInfo: OutBudgetMaterialRow, target?: BudgetOnlineRow, projectId?: string) {
    return getConnectMaterial(
      await this.inProject({
        ...materialInfo,
        // What is marked now counts, whatever the row still says of an earlier link.
        newName: target?.materialName,
        newUnit: target?.unit,
        newSpecificationType: target?.specification,
        newSupplierMaterial: target?.supplierMaterial,
        projectId,
      }),
    );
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
