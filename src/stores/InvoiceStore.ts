import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { type CostSubject, type CostSubjectQuery, invoiceCatagerySubject } from '../services/invoice';

export class InvoiceStore extends BaseStore {
  /** The top cost categories asked for last, of whatever type and project. */
  @observableRef accessor categoryList: readonly CostSubject[] = [];

  /** The cost categories of the current project, unless `params` name another or none. */
  async invoiceCatagerySubject(params: CostSubjectQuery) {
    const root = await invoiceCatagerySubject('projectId' in params ? params : await this.inProject(params));
    this.keep({ categoryList: root?.children ?? [] });
    return root;
  }
}
