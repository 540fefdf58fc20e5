import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { hostModule } from '~/native/host';
import {
  type CircleMoment,
  clearAllMessage,
  commentMoment,
  deleteMoment,
  deleteRemarkMoment,
  favorMoment,
  getMessageCountUnread,
  getMomentDetail,
  getMomentList,
  type MomentComment,
  type MomentRemark,
  type OperatorRequest,
  operatorMoment,
  publishNotepad,
  type RemarkBody,
  readAllMessage,
  remarkMoment,
  type SiteProblem,
  updateRemarkMoment,
} from '~/services/SiteCircle/siteCircle';
import { quietly } from '~/utils/quietly';

type CircleEvent = 'favor' | 'comment' | 'remark' | 'delete' | 'operator' | 'publish';

/**
 * What has become of moments since the module started. Every list draws the version that is here in place of its own,
 * and leaves out what was deleted; whoever returns to a list sees by the events whether it has to load again.
 */
export class CircleStore extends BaseStore {
  @observableRef accessor changedData: Readonly<Record<string, CircleMoment>> = {};
  @observableRef accessor deletedData: Readonly<Record<string, true>> = {};
  @observableRef accessor eventKeys: Readonly<Partial<Record<CircleEvent, number>>> = {};
  @observableRef accessor unRedData: { unRedCount?: number } = {};

  /** By moment, the load that was begun last. */
  private readonly loads = new Map<string, Promise<unknown>>();
  /** How often a moment has come anew or was changed, and by moment the last time. */
  private news = 0;
  private readonly newsOf = new Map<string, number>();

  /** Loads a moment for all who show it. */
  async getDetail(id: string) {
    const load = getMomentDetail(id);
    this.loads.set(id, load);
    const moment = await load;
    if (moment?.id && this.loads.get(id) === load) this.know(id, moment);
    return moment;
  }

  @action changeEvent(name: CircleEvent) {
    this.eventKeys = { ...this.eventKeys, [name]: (this.eventKeys[name] ?? 0) + 1 };
  }

  /** Rows of a list take the place of what is known of the same moments, unless it is news since the list was asked for. */
  async loadList(query: object) {
    const asked = this.news;
    const answer = await getMomentList(query);
    this.refreshChangedData(answer?.moments, asked);
    return answer;
  }

  @action refreshChangedData(rows?: readonly CircleMoment[] | null, asked = this.news) {
    const known = rows?.filter(({ id }) => id in this.changedData && (this.newsOf.get(id) ?? 0) <= asked) ?? [];
    if (!known.length) return;
    this.changedData = { ...this.changedData, ...Object.fromEntries(known.map((row) => [row.id, row])) };
  }

  @floatLoading
  async favorCircle(moment: CircleMoment) {
    const favor = !moment.favor;
    await favorMoment({ momentId: moment.id, favor });
    const newest = this.changedData[moment.id] ?? moment;
    this.know(moment.id, { ...newest, favor });
    this.changeEvent('favor');
    quietly(this.getDetail(moment.id));
  }

  @floatLoading
  async commentMoment(comment: Parameters<typeof commentMoment>[0]) {
    await commentMoment(comment);
    await this.changed('comment', comment.momentId);
  }

  @floatLoading
  async remarkMoment(remark: RemarkBody) {
    await remarkMoment(remark);
    await this.changed('remark', remark.momentId);
  }

  @floatLoading
  async updateRemarkMoment(remark: RemarkBody) {
    await updateRemarkMoment(remark);
    await this.changed('remark', remark.momentId);
  }

  @floatLoading
  async deleteRemarkMoment({ id, momentId }: MomentRemark) {
    await deleteRemarkMoment(id);
    await this.changed('delete', momentId);
  }

  @floatLoading
  async deleteComment({ id, momentId }: MomentComment) {
    await deleteMoment(id);
    await this.changed('delete', momentId);
  }

  @action setDeletedData(id: string) {
    this.deletedData = { ...this.deletedData, [id]: true };
  }

  @floatLoading
  async operatorMoment(request: OperatorRequest, afterwards?: () => Promise<unknown>) {
    await operatorMoment(request);
    this.changeEvent('operator');
    await afterwards?.().catch(() => {});
  }

  /** How many messages are unread, for the circle, the home page and the host. */
  async getMessageCount() {
    const before = this.unRedData.unRedCount ?? 0;
    const { unRedCount } = await this.keepNewest('unRedData', getMessageCountUnread(), {});
    if ((unRedCount ?? 0) === before) return;
    hostModule('DataCenterModule')?.refreshHomeInfo?.();
    quietly(this.root.mainStore.fetchMomentHasPermission());
  }

  async readAllMessage(ids: readonly string[]) {
    await readAllMessage(ids);
    await this.getMessageCount();
  }

  @floatLoading
  async clearAllMessage() {
    await clearAllMessage();
  }

  @floatLoading
  async publish(problem: SiteProblem) {
    await publishNotepad(problem);
    this.changeEvent('publish');
  }

  private know(id: string, moment: CircleMoment) {
    this.newsOf.set(id, ++this.news);
    this.keep({ changedData: { ...this.changedData, [id]: moment } });
  }

  /** The change is saved, whatever comes of the load: who hears of a failure would send it again. */
  private async changed(event: CircleEvent, momentId: string) {
    this.changeEvent(event);
    await this.getDetail(momentId).catch(() => {});
  }
}
