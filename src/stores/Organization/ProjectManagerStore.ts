import { observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import type {
  AdminProjectItem,
  PendingMember,
  ProjectManageView,
  ProjectMember,
} from '~/services/Organization/projectAdmin';
import * as service from '~/services/Organization/projectAdmin';

type Params<Call extends (params: never) => unknown> = Parameters<Call>[0];

/** Joining and administering projects. */
export class ProjectManagerStore extends BaseStore {
  @observableRef accessor projectIndexData: ProjectManageView = {};
  @observableRef accessor pendingReviewMemberList: readonly PendingMember[] = [];
  @observableRef accessor myAdminProjectList: readonly AdminProjectItem[] = [];
  @observableRef accessor projectIdPureList: readonly ProjectMember[] = [];
  @observable accessor projectManageLoading: LoadingFlag;
  @observable accessor addOrCancelLoading: LoadingFlag;
  @observable accessor editApproveLoading: LoadingFlag;
  @observable accessor createProjectLoading: LoadingFlag;
  @observable accessor editProjectNameLoading: LoadingFlag;

  readonly fetchAdminAdd = service.getAdminAdd;
  readonly fetchAdminRemove = service.getAdminRemove;
  readonly fetchInvitationRemove = service.getInvitationRemove;
  readonly fetchTransferAdmin = service.getTransferAdmin;

  @pageLoading('projectManageLoading')
  async fetchProjectManage(params: Params<typeof service.getProjectManage>) {
    const view = (await service.getProjectManage(params)) ?? {};
    this.keep({ projectIndexData: view });
    return view;
  }

  @pageLoading('addOrCancelLoading')
  addOrCancel(params: Params<typeof service.addOrCancel>) {
    return service.addOrCancel(params);
  }

  async getPendingReviewMemberList(params: Params<typeof service.getPendingReviewMemberList>) {
    const list = (await service.getPendingReviewMemberList(params)) ?? [];
    this.keep({ pendingReviewMemberList: list });
    return list;
  }

  @pageLoading('editApproveLoading')
  editApprove(params: Params<typeof service.editApprove>) {
    return service.editApprove(params);
  }

  @pageLoading('createProjectLoading')
  createProject(params: Params<typeof service.createProject>) {
    return service.createProject(params);
  }

  @pageLoading('editProjectNameLoading')
  editProjectName(params: Params<typeof service.editProjectName>) {
    return service.editProjectName(params);
  }

  async getMyAdminProjectList(params: Params<typeof service.getMyAdminProjectList>) {
    const list = (await service.getMyAdminProjectList(params)) ?? [];
    this.keep({ myAdminProjectList: list });
    return list;
  }

  async fetchListByProjectIdPure(params: Params<typeof service.getListByProjectIdPure>) {
    const list = (await service.getListByProjectIdPure(params)) ?? [];
    this.keep({ projectIdPureList: list });
    return list;
  }

  @floatLoading
  fetchInvitationInfo(params: Params<typeof service.getInvitationInfo>) {
    return service.getInvitationInfo(params);
  }

  @floatLoading
  fetchAddProject(params: Params<typeof service.getAddProject>) {
    return service.getAddProject(params);
  }
}
