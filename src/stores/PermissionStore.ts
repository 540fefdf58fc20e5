import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { getHasPermission, getTree, type ResourceNode, type RightAnswer } from '~/services/Organization/permission';
import { isSameId } from '~/utils/ids';

/** What the signed-in person may do. */
export class PermissionStore extends BaseStore {
  @observableRef accessor permissionCompany: readonly ResourceNode[] = [];
  @observableRef accessor permissionProject: readonly ResourceNode[] = [];
  @observableRef accessor permissionMenu: readonly ResourceNode[] = [];
  /** Every code found anywhere in the menu. */
  @observableRef accessor permissionList: Readonly<Record<string, true>> = {};
  @observableRef accessor addressBookPermissionData: RightAnswer = {};

  /** Whether the service has told what the person may do in the current project. Until then nothing is refused in words. */
  @observable accessor areRightsKnown = false;

  /** The project whose resources were asked for last. */
  private rightsOf?: string;
  /** Counts the switches of company, so that an answer from before one is known as such. */
  private switches = 0;

  /** Loads the resources of a project, or without parameters those of the company. */
  async fetchPermissionTree(params?: { projectId: string }, options?: { isSilent?: boolean }) {
    if (params) this.rightsOf = params.projectId;
    const { switches } = this;
    const tree = (await getTree(params, options)) ?? [];
    if (switches !== this.switches) return tree;
    if (!params) this.setTrees(tree, this.permissionProject);
    else if (isSameId(params.projectId, this.rightsOf)) this.setTrees(this.permissionCompany, tree, true);
    return tree;
  }

  /** The rights of one project never stand in for those of the next. */
  async followProject(projectId: string | undefined) {
    if (!isSameId(projectId, this.rightsOf)) this.setTrees(this.permissionCompany, [], false);
    this.rightsOf = projectId;
    if (projectId) await this.fetchPermissionTree({ projectId }, { isSilent: true });
  }

  override forgetAnswers() {
    super.forgetAnswers();
    this.switches++;
    this.setTrees([], [], false);
  }

  @action private setTrees(
    company: readonly ResourceNode[],
    project: readonly ResourceNode[],
    areKnown = this.areRightsKnown,
  ) {
    this.areRightsKnown = areKnown;
    this.permissionCompany = company;
    this.permissionProject = project;
    this.permissionMenu = [...company, ...project];
    this.permissionList = collectCodes(this.permissionMenu);
  }

  checkPermission(code: string | undefined) {
    return Boolean(code) && Object.hasOwn(this.permissionList, code as string);
  }

  @floatLoading
  async fetchHasPermission(params: { code: string; projectId?: string }) {
    return (await getHasPermission(params)) ?? {};
  }

  fetchAddressBookHasPermission(params: { code: string }) {
    return this.keepNewest('addressBookPermissionData', getHasPermission(params), {});
  }
}

function collectCodes(nodes: readonly ResourceNode[], codes: Record<string, true> = {}) {
  for (const node of nodes) {
    if (node.scheme) codes[node.scheme] = true;
    collectCodes(node.children ?? [], codes);
  }
  return codes;
}
