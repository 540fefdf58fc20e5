import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import type { ConstructionPart, CostSubItem } from '~/services/diary';
import * as api from '~/services/diary';

type Parts = readonly ConstructionPart[];
type InProject = { projectId?: string };

const pathsOf = (items: CostSubItem['children'], above = ''): { name: string }[] =>
  (items ?? []).flatMap(({ name, children }) =>
    name ? [{ name: above + name }, ...pathsOf(children, `${above}${name}/`)] : [],
  );

/** The construction diary, and the parts of a site that it and other forms name. */
export class DiaryStore extends BaseStore {
  @observableRef accessor partList: Parts = [];
  @observableRef accessor historyPartList: Parts = [];
  @observableRef accessor historyStockPartList: { usePlaceList?: Parts | null } = {};
  @observableRef accessor costPartList: readonly { name: string }[] = [];
  @observableRef accessor constructionPartList: Parts = [];

  async fetchDiaryPartList(params: InProject) {
    const query = await this.inProject(params);
    return this.keepNewest('partList', api.getDiaryPartList(query), [], query.projectId);
  }

  async fetchHistoryPartList(params: InProject) {
    const query = await this.inProject(params);
    return this.keepNewest('historyPartList', api.getHistoryPartList(query), [], query.projectId);
  }

  async fetchStockHistoryPartList(params: InProject) {
    const query = await this.inProject(params);
    return this.keepNewest('historyStockPartList', api.getStockHistoryPartList(query), {}, query.projectId);
  }

  async fetchCostPartList(params: InProject) {
    const query = await this.inProject(params);
    const paths = api.getCostPartList(query).then((root) => pathsOf(root?.children));
    return this.keepNewest('costPartList', paths, [], query.projectId);
  }

  /** With a `type` it searches the cost sub-items that are loaded. */
  async fetchConstructionPartList(params: InProject & { name: string; type?: string }) {
    const query = await this.inProject(params);
    const found: Promise<Parts | null> = params.type
      ? Promise.resolve(this.costPartList.filter(({ name }) => name.includes(params.name)))
      : api.getConstructionPartList(query);
    return this.keepNewest('constructionPartList', found, [], `${query.projectId} ${params.type}`);
  }
}
