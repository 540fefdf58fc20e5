import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { getUserProjectList } from '~/services/Organization/organization';
import type { ProjectOption, ProjectProfile, ProjectStage } from '~/services/Organization/project';
import * as service from '~/services/Organization/project';

/** The projects of the company. */
export class ProjectStore extends BaseStore {
  /** Of the project loaded last. */
  @observableRef accessor projectDetail: ProjectProfile = {};
  @observableRef accessor companyProjectList: readonly ProjectOption[] = [];
  @observableRef accessor companyPermissionProjectList: readonly ProjectOption[] = [];
  @observableRef accessor projectTabListLoading: LoadingFlag;
  @observableRef accessor projectDetailLoading: LoadingFlag;
  @observableRef accessor projectListLoading: LoadingFlag;
  @observableRef accessor permissionProjectListLoading: LoadingFlag;

  /** The projects of one stage, or with null all of them. */
  @pageLoading('projectTabListLoading')
  async fetchProjectList(stage: ProjectStage | null) {
    return (await service.fetchProjects({ companyId: await this.root.getCompanyId(), stage })) ?? [];
  }

  @pageLoading('projectDetailLoading')
  async fetchProjectDetail(id: string | undefined) {
    const profile = (await service.fetchProjectDetail({ id })) ?? {};
    this.keep({ projectDetail: profile });
    return profile;
  }

  /** The company's projects, or only those of the signed-in person. */
  @pageLoading('projectListLoading')
  async fetchCompanyProjects(isUser = false) {
    const list =
      (isUser
        ? await getUserProjectList()
        : await service.fetchCompanyProjects({ companyId: await this.root.getCompanyId() })) ?? [];
    this.keep({ companyProjectList: list });
    return list;
  }

  @pageLoading('permissionProjectListLoading')
  async fetchCompanyPermissionProjects(params: { resId?: string }) {
    const list = await service.fetchCompanyPermissionProjects(params);
    this.keep({ companyPermissionProjectList: list ?? [] });
  }
}
