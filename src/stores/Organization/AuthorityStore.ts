import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import {
  type AuthorityNode,
  addUserPosition,
  deletePosition,
  editUserPosition,
  getAllAuthority,
  getJobAuthority,
  getJobsByProjectUserId,
  getPersonnelAuthority,
  getUsageList,
  type PostAssignment,
  type ProjectUserPosts,
  submitPersonnelAuthority,
  type UsagePosition,
} from '~/services/Organization/authority';
import {
  originalDataManager,
  originalOwnManager,
  putTile,
  recursionSelectAuthority,
  repairAuthorityTree,
} from './authorityTree';

type PostMember = NonNullable<PostAssignment['udpVOs']>[number];

/** Without a project the current one is meant. */
type InProject<Params = object> = Params & { projectId?: string };
type Sent<Send extends (params: never) => unknown> = InProject<Omit<Parameters<Send>[0], 'projectId'>>;

/** The permissions of the post or person that is being looked at or changed. */
export class AuthorityStore extends BaseStore {
  @observableRef accessor authorityOverview: readonly AuthorityNode[] = [];
  /** Of the post as it was loaded, less what was switched off since; some may have no tile. */
  @observableRef accessor jobHaveAuthorityResIds: readonly string[] = [];
  /** How many more tiles are switched on than when they were loaded. */
  @observable accessor personAuthorityNums = 0;
  @observableRef accessor jobSelectUserList: readonly PostMember[] = [];
  @observableRef accessor personOwnAuthority: readonly AuthorityNode[] = [];
  @observableRef accessor personOwnJobData: ProjectUserPosts = {};
  @observable accessor addOrEditJobName = '';
  @observableRef accessor usageList: readonly UsagePosition[] = [];

  @observableRef accessor authorityLoading: LoadingFlag;
  @observableRef accessor personOwnJobLoading: LoadingFlag;

  @action setUpJobAndAuthority() {
    this.authorityOverview = [];
    this.jobHaveAuthorityResIds = [];
    this.jobSelectUserList = [];
    this.personOwnAuthority = [];
    this.personAuthorityNums = 0;
    this.addOrEditJobName = '';
  }

  /** Loads a post to be edited, or for a new one all that it could be given. */
  @floatLoading
  @pageLoading('authorityLoading')
  async fetchAuthorityOverview(post?: PostAssignment, project?: InProject) {
    this.setUpJobAndAuthority();
    if (!post) {
      const all = await getAllAuthority(await this.inProject({ ...project }));
      this.keep({ authorityOverview: repairAuthorityTree(all?.children) });
      return all;
    }
    this.changeJobName(post.positionName ?? '');
    this.changeJobUserList(post.udpVOs ?? []);
    const held = await getJobAuthority(await this.inProject({ ...project, roleId: post.id }));
    this.keep({ authorityOverview: repairAuthorityTree(held?.tree), jobHaveAuthorityResIds: held?.resIds ?? [] });
    return held;
  }

  @floatLoading
  @pageLoading('personOwnJobLoading')
  async fetchPersonnelJobs(params: Sent<typeof getJobsByProjectUserId>) {
    this.keep({ personOwnJobData: {} });
    const person = await getJobsByProjectUserId(await this.inProject(params));
    this.keep({ personOwnJobData: person ?? {} });
    return person;
  }

  @floatLoading
  @pageLoading('authorityLoading')
  async fetchPersonnelAuthority(params: Sent<typeof getPersonnelAuthority>) {
    this.setUpJobAndAuthority();
    const answer = await getPersonnelAuthority(await this.inProject(params));
    const tree = repairAuthorityTree(answer);
    this.keep({
      personOwnAuthority: originalOwnManager(tree, 0),
      authorityOverview: tree.map((node) => ({ ...node, children: originalDataManager(node.children ?? []) })),
    });
    return answer;
  }

  @action changeJobUserList(people: readonly PostMember[]) {
    this.jobSelectUserList = [...people];
  }

  @action changeJobName(name: string) {
    this.addOrEditJobName = name;
  }

  /** Switches a tile on or off. */
  @action changeAuthorityItem(tile: AuthorityNode) {
    const status = tile.status ? 0 : 1;
    this.personAuthorityNums += status ? 1 : -1;
    if (!status) this.jobHaveAuthorityResIds = this.jobHaveAuthorityResIds.filter((resId) => resId !== tile.resId);
    this.authorityOverview = putTile(this.authorityOverview, { ...tile, status });
  }

  /** Everything to be saved. */
  statisticsSelectAuthority(tree: readonly AuthorityNode[]) {
    return [...new Set([...recursionSelectAuthority(tree), ...this.jobHaveAuthorityResIds])];
  }

  @floatLoading
  addPersonnelAuthority(params: Sent<typeof submitPersonnelAuthority>) {
    return this.changing(this.inProject(params).then(submitPersonnelAuthority));
  }

  @floatLoading
  addJobAuthority(params: Sent<typeof addUserPosition>) {
    return this.changing(this.inProject(params).then(addUserPosition));
  }

  @floatLoading
  editJobAuthority(params: Sent<typeof editUserPosition>) {
    return this.changing(this.inProject(params).then(editUserPosition));
  }

  @floatLoading
  deleteJob(params: Sent<typeof deletePosition>) {
    return this.changing(this.inProject(params).then(deletePosition));
  }

  @floatLoading
  async fetchUsageList(params: Parameters<typeof getUsageList>[0]) {
    return this.keepNewest('usageList', getUsageList(await this.inProject(params)), []);
  }

  /** What people may do is different afterwards, and so is what their home page offers. */
  private async changing<Answer>(sending: Promise<Answer>) {
    const answer = await sending;
    this.root.tagStore.tag('PermissionTag');
    return answer;
  }
}
