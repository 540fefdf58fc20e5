import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import type { RectificationForm } from '~/services/Safety/rectify';
import * as api from '~/services/Safety/rectify';

type Sent<Send extends (params: never) => unknown> = Parameters<Send>[0];

/** Orders to put site problems right. */
export class RectifyStore extends BaseStore {
  /** Its screen names the project, or asks for the whole company. */
  readonly rectificationFormListStore = new PagedListStore<RectificationForm>(api.getRectificationFormList, this.root);

  @floatLoading
  fetchRectifyAdd(order: Sent<typeof api.rectifyAdd>) {
    return this.writing(api.rectifyAdd(order));
  }

  async fetchRectifyTodayList(params: Sent<typeof api.getRectifyTodayList>) {
    return (await api.getRectifyTodayList(await this.inProject(params))) ?? {};
  }

  async fetchRectifyTotal(params: Sent<typeof api.getRectifyTotal>) {
    return (await api.getRectifyTotal(await this.inProject(params))) ?? {};
  }

  /** Reading an order can end a to-do. */
  fetchRectificationDetails(params: { id: string }) {
    return this.changing(api.getRectificationDetails(params));
  }

  @floatLoading
  fetchRectificationProcessStart(params: Sent<typeof api.rectificationProcessStart>) {
    return this.writing(api.rectificationProcessStart(params));
  }

  @floatLoading
  fetchRectificationFormMessage(message: Sent<typeof api.rectificationFormMessage>) {
    return this.writing(api.rectificationFormMessage(message));
  }

  @floatLoading
  fetchRectificationFormMessageEdit(message: Sent<typeof api.rectificationFormMessageEdit>) {
    return this.writing(api.rectificationFormMessageEdit(message));
  }

  @floatLoading
  fetchCloseRectificationForm(params: { id: string }) {
    return this.writing(api.closeRectificationForm(params));
  }

  async fetchRectificationFormMonth(params: Sent<typeof api.rectificationFormMonth>) {
    return (await api.rectificationFormMonth(params))?.list ?? [];
  }

  /** Orders stand in the site circle, too. */
  private async writing<Answer>(request: Promise<Answer>) {
    const answer = await this.changing(request);
    this.root.circleStore.changeEvent('operator');
    return answer;
  }

  /** The home page counts the orders that wait for the person. */
  private async changing<Answer>(request: Promise<Answer>) {
    const answer = await request;
    this.root.homeStore.setRefresh(true);
    return answer;
  }
}
