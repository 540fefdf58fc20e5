import { observable } from 'mobx';
import { BaseStore } from '../framework/BaseStore';

export class PaymentRequestStore extends BaseStore {
  /** What the request that is being written asks for, as typed. */
  @observable accessor applyAmount: number | string | undefined;
}
