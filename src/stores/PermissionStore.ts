import { observableRef, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading } from '../framework/loading';
import { getHasPermission, getTree, type ResourceNode, type RightAnswer } from '../services/dataCenter';

/** What the signed-in person may do. */
export class PermissionStore extends BaseStore {
  @observableRef accessor permissionCompany: readonly ResourceNode[] = [];
  @observableRef accessor permissionProject: readonly ResourceNode[] = [];
  @observableRef accessor permissionMenu: readonly ResourceNode[] = [];
  /** Every code found anywhere in the menu. */
  @observableRef accessor permissionList: Readonly<Record<string, true>> = {};
  @observableRef accessor permission: RightAnswer = {};
  @observableRef accessor addressBookPermissionData: RightAnswer = {};

  /** Loads the resources of a project, or without parameters those of the company. */
  async fetchPermissionTree(params?: { projectId: string }) {
    const tree = (await getTree(params)) ?? [];
    runInAction(() => {
      if (params) this.permissionProject = tree;
      else this.permissionCompany = tree;
      this.permissionMenu = [...this.permissionCompany, ...this.permissionProject];
      this.permissionList = collectCodes(this.permissionMenu);
    });
    return tree;
  }

  checkPermission(code: string | undefined) {
    return Boolean(code) && Object.hasOwn(this.permissionList, code as string);
  }

  @floatLoading
  async fetchHasPermission(params: { code: string; projectId?: string }) {
    const answer = (await getHasPermission(params)) ?? {};
    this.keep({ permission: answer });
    return answer;
  }

  async fetchAddressBookHasPermission(params: { code: string }) {
    const answer = (await getHasPermission(params)) ?? {};
    this.keep({ addressBookPermissionData: answer });
    return answer;
  }
}

function collectCodes(nodes: readonly ResourceNode[], codes: Record<string, true> = {}) {
  for (const node of nodes) {
    if (node.scheme) codes[node.scheme] = true;
    collectCodes(node.children ?? [], codes);
  }
  return codes;
}
