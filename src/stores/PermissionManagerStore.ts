import { action, computed, observableRef, observableShallow, runInAction } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import { getHelperList, type HelpEntry } from '~/services/help';
import {
  editPostPermission,
  getByProjectUserId,
  getListUserModule,
  getMemberList,
  getPermissionsOverview,
  getPositionList,
  type MemberPostsRow,
  type OverviewNode,
  type PositionIdName,
  type PostAssignment,
  type ProjectPost,
  type ProjectUserPosts,
} from '~/services/position';

/** A post of a person: as the person's record has it, or as it was picked among those of the project. */
export type HeldPost = PositionIdName | ProjectPost;

export const postIdOf = (post: HeldPost) => ('positionId' in post && post.positionId) || (post as ProjectPost).id;

/** The posts of a project: what they permit and who has them. */
export class PermissionManagerStore extends BaseStore {
  readonly memberListStore = this.pagedInProject<MemberPostsRow>(getMemberList);
  readonly coverListStore = new PagedListStore<HelpEntry>(getHelperList, this.root);

  @observableRef accessor positionList: readonly ProjectPost[] = [];
  @observableRef accessor userPermission: ProjectUserPosts = {};
  /** The posts that the person is to have. */
  @observableShallow accessor getPositionIdNames: HeldPost[] = [];
  @observableRef accessor permissionsOverviewList: readonly OverviewNode[] = [];
  @observableRef accessor userModuleList: readonly PostAssignment[] = [];

  @observableRef accessor positionListLoading: LoadingFlag;
  @observableRef accessor userPermissionLoading: LoadingFlag;
  @observableRef accessor permissionsOverviewLoading: LoadingFlag;
  @observableRef accessor userModuleListLoading: LoadingFlag;

  @pageLoading('positionListLoading')
  async getPositionList(params: Parameters<typeof getPositionList>[0]) {
    const list = await getPositionList(await this.inProject(params));
    this.keep({ positionList: list ?? [] });
  }

  /** Ticks exactly these posts. */
  @action initCheckedList(posts: readonly HeldPost[]) {
    const ids = new Set(posts.map(postIdOf));
    this.positionList = this.positionList.map((post) => ({ ...post, checked: ids.has(post.id) }));
  }

  @action checkItem(index: number) {
    this.positionList = this.positionList.map((post, i) => (i === index ? { ...post, checked: !post.checked } : post));
  }

  @computed get getAllChecked() {
    return this.positionList.filter(({ checked }) => checked);
  }

  @pageLoading('userPermissionLoading')
  async getByProjectUserId(params: Parameters<typeof getByProjectUserId>[0]) {
    const person = await getByProjectUserId(await this.inProject(params));
    runInAction(() => {
      this.userPermission = person ?? {};
      this.setPositionIdNames(person?.positionIdNames ?? []);
    });
  }

  /** So that the next person doesn't begin with these posts. */
  @action forgetPerson() {
    this.userPermission = {};
    this.getPositionIdNames = [];
  }

  @action setPositionIdNames(posts: readonly HeldPost[]) {
    this.getPositionIdNames = [...posts];
  }

  @floatLoading
  async editPostPermission(params: Parameters<typeof editPostPermission>[0]) {
    await editPostPermission(await this.inProject(params));
    this.root.tagStore.tag('PermissionTag');
  }

  @pageLoading('permissionsOverviewLoading')
  async getPermissionsOverview(params: Parameters<typeof getPermissionsOverview>[0]) {
    const tree = await getPermissionsOverview(await this.inProject(params));
    this.keep({ permissionsOverviewList: tree ?? [] });
  }

  @pageLoading('userModuleListLoading')
  async getListUserModule(params: Parameters<typeof getListUserModule>[0]) {
    const list = await getListUserModule(await this.inProject(params));
    this.keep({ userModuleList: list ?? [] });
  }
}
