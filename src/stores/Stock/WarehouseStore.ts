import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { StockItem } from '~/services/Stock/stock';
import * as api from '~/services/Stock/stock';
import { isSameId } from '~/utils/ids';

export interface StockOption {
  label: string;
  value: string;
}

const optionsOf = <Item>(
  items: readonly Item[] | null | undefined,
  read: (item: Item) => [value?: string | null, label?: string | null],
) => (items ?? []).map(read).flatMap(([value, label]): StockOption[] => (value && label ? [{ value, label }] : []));

/** A project's warehouses, and what lies in them or is owed to them. */
export class WarehouseStore extends BaseStore {
  readonly returnMaterialStore = this.pagedInProject<StockItem>(api.returnMaterialList);

  async fetchWarehouseList(project?: { projectId?: string }) {
    return (await api.warehouseList(await this.inProject({ projectId: project?.projectId })))?.list ?? [];
  }

  @floatLoading
  async fetchAddWarehouse(warehouse: object) {
    await api.addWarehouse(await this.inProject(warehouse));
  }

  @floatLoading
  async fetchEditWarehouse(warehouse: { id: string }) {
    await api.editWarehouse(await this.inProject(warehouse));
  }

  /** The projects to which material can be transferred, from the current one unless another is named. */
  async fetchWarehouseProjectList(from?: string) {
    const [answer, own] = await Promise.all([
      api.warehouseProjectListWithCompany({}),
      from ?? this.root.getProjectId(),
    ]);
    return (answer?.list ?? []).filter(({ projectId }) => !isSameId(projectId, own));
  }

  fetchWarehouseQueryDetail(query: { id: string }) {
    return api.getWarehouseQueryDetail(query);
  }

  fetchReturnMaterialDetail(query: { id: string }) {
    return api.getReturnMaterialDetail(query);
  }

  async fetchStockOptions(project?: { projectId?: string }) {
    return optionsOf(await this.fetchWarehouseList(project), ({ id, name }) => [id, name]);
  }

  async fetchOperatorOptions() {
    return optionsOf((await api.operatorList(await this.inProject()))?.list, ({ userId, userName }) => [
      userId,
      userName,
    ]);
  }

  async fetchRecipientOptions() {
    return optionsOf((await api.recipientList(await this.inProject()))?.list, (name) => [name, name]);
  }

  async fetchTeamOptions() {
    return optionsOf((await api.getWarehouseTeamList(await this.inProject()))?.list, (name) => [name, name]);
  }
}
