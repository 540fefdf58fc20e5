import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getMaterialCount, type MaterialCountQuery } from '../services/material';
import { type ApplyTeam, getApplyTeams } from '../services/materialApply';

export class MaterialApplyStore extends BaseStore {
  @observableRef accessor applyTeams: readonly ApplyTeam[] = [];

  getMaterialCount(query: MaterialCountQuery) {
    return getMaterialCount(query);
  }

  async fetchApplyTeams(params?: { projectId?: string }) {
    const teams = (await getApplyTeams(await this.inProject(params))) ?? [];
    this.keep({ applyTeams: teams });
    return teams;
  }
}
