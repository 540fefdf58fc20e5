import { observable } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getConfirmHistory } from '../services/paymentRequest';

export class PaymentRequestStore extends BaseStore {
  /** What the request that is being written asks for, as typed. */
  @observable accessor applyAmount: number | string | undefined;

  getConfirmHistory(id: string) {
    return getConfirmHistory(id);
  }
}
