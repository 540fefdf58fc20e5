import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import {
  editPostPermission,
  getByProjectUserId,
  getListUserModule,
  getMemberList,
  getPermissionsOverview,
  getPositionList,
  type MemberPostsRow,
  type PositionIdName,
  type ProjectPost,
} from '~/services/Organization/authority';
import { getHelperList, type HelpEntry } from '~/services/Workbench/help';

/** A post of a person: as the person's record has it, or as it was picked among those of the project. */
export type HeldPost = PositionIdName | ProjectPost;

export const postIdOf = (post: HeldPost) => ('positionId' in post && post.positionId) || (post as ProjectPost).id;

/** The posts of a project: what they permit and who has them. */
export class PermissionManagerStore extends BaseStore {
  readonly memberListStore = this.pagedInProject<MemberPostsRow>(getMemberList);
  readonly coverListStore = new PagedListStore<HelpEntry>(getHelperList, this.root);

  async getPositionList(params: Parameters<typeof getPositionList>[0]) {
    return (await getPositionList(await this.inProject(params))) ?? [];
  }

  async getByProjectUserId(params: Parameters<typeof getByProjectUserId>[0]) {
    return (await getByProjectUserId(await this.inProject(params))) ?? {};
  }

  @floatLoading
  async editPostPermission(params: Parameters<typeof editPostPermission>[0]) {
    await editPostPermission(await this.inProject(params));
    this.root.tagStore.tag('PermissionTag');
  }

  async getPermissionsOverview(params: Parameters<typeof getPermissionsOverview>[0]) {
    return (await getPermissionsOverview(await this.inProject(params))) ?? [];
  }

  async getListUserModule(params: Parameters<typeof getListUserModule>[0]) {
    return (await getListUserModule(await this.inProject(params))) ?? [];
  }
}
