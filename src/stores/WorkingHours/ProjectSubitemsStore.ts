import { BaseStore } from '~/framework/BaseStore';
import { confirmAndLoading, floatLoading } from '~/framework/loading';
import type {
  DeclarationHistoryRow,
  SubitemDeclaration,
  SubitemEdit,
  SubitemRecord,
} from '~/services/WorkingHours/subitem';
import * as service from '~/services/WorkingHours/subitem';
import { Toast } from '~/utils/feedback';
import { overlaid } from '~/utils/objects';

/** The work of a project that is paid by quantity, and what is declared of it each month. */
export class ProjectSubitemsStore extends BaseStore {
  readonly declareHistoryStore = this.pagedInProject<DeclarationHistoryRow>(service.declareListHistory);

  /** Of the current project unless another is named. */
  async getSubitemList(projectId?: string) {
    return (await service.getSubitemList(projectId || (await this.root.getProjectId())))?.list ?? [];
  }

  /** Nothing for one that is no more: a form for it would overwrite what it doesn't know. */
  async getSubitemDetail(id: string): Promise<SubitemRecord | undefined> {
    const detail = await service.getSubitemDetail(id);
    return detail && Object.keys(detail).length ? overlaid({ id }, detail) : undefined;
  }

  /** Workers of a team who can take part; `subitemId` is empty for a new sub-item. */
  async getTeamSubitemList(query: Parameters<typeof service.getTeamSubitemList>[0]) {
    return (await service.getTeamSubitemList(query))?.list ?? [];
  }

  @floatLoading
  async addSubitem(record: SubitemEdit) {
    await service.addSubitem(await this.inProject(record));
    this.root.tagStore.tag('ProjectSubItemsTag');
  }

  @floatLoading
  async editSubitem(record: SubitemEdit) {
    await service.editSubitem(await this.inProject(record));
    this.root.tagStore.tag('ProjectSubItemsTag');
  }

  @confirmAndLoading('确定删除当前施工分项么?', true)
  async delSubitem({ id }: SubitemRecord) {
    await service.removeSubitemService(id);
  }

  /** The money of the project's declarations that have been approved. */
  async getDeclareTotal() {
    return (await service.declareTotal(await this.root.getProjectId()))?.declareTotal ?? 0;
  }

  @floatLoading
  async declare(declaration: SubitemDeclaration) {
    await service.subitemDeclare({ ...declaration, companyId: await this.root.getCompanyId() });
    Toast.show('申报成功');
    this.root.tagStore.tag('ProjectSubItemsTag');
    // Its approval may wait for the person themselves.
    this.root.homeStore.setRefresh(true);
  }

  @floatLoading
  async addWorkerSubitems(body: Parameters<typeof service.addWorkerSubitems>[0]) {
    await service.addWorkerSubitems(body);
    Toast.show('添加分项成功');
  }
}
