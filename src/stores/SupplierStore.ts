import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import type { SupplierRecord } from '../services/supplier';

/** The firms that the company deals with. */
export class SupplierStore extends BaseStore {
  /** Those from whom goods of a project are on their way. */
  @observableRef accessor receiptSupplierList: readonly SupplierRecord[] = [];
}
