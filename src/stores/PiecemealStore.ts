import { observable } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getChannel } from '../services/piecemeal';

/** Small purchases, made without a contract. */
export class PiecemealStore extends BaseStore {
  /** Whether materials that wait for their purchase may be bought this way: "true" or true. */
  @observable accessor channelResult: string | boolean | null | undefined;

  async fetchChannel() {
    const channel = await getChannel(await this.root.getProjectId());
    this.keep({ channelResult: channel });
    return channel;
  }
}
