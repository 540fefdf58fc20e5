import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import type { MaterialRow } from '~/services/Material/material';
import {
  type ApplicationRow,
  type ApplyTeam,
  getApplyTeams,
  getMaterialApplyReceiptPage,
  getMaterialCount,
  type MaterialCountQuery,
} from '~/services/Procurement/materialApply';
import { getMaterialApplyMaterialPage } from '~/services/Procurement/procurementWait';

export class MaterialApplyStore extends BaseStore {
  @observableRef accessor applyTeams: readonly ApplyTeam[] = [];

  getMaterialCount(query: MaterialCountQuery) {
    return getMaterialCount(query);
  }

  /** The approved applications and their lines, for one visit of their list. */
  makeApprovedLists() {
    const approved = { auditStatus: 3 };
    return {
      applications: this.pagedInProject<ApplicationRow>(getMaterialApplyReceiptPage, approved),
      lines: this.pagedInProject<MaterialRow>(getMaterialApplyMaterialPage, approved),
    };
  }

  async fetchApplyTeams(params?: { projectId?: string }) {
    const teams = (await getApplyTeams(await this.inProject(params))) ?? [];
    this.keep({ applyTeams: teams });
    return teams;
  }
}
