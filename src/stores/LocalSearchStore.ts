import { action, computed, observable, observableRef } from 'mobx';

export type MatchTest<Row> = (record: Row, text: string) => unknown;

/** Searches records that are there already. */
// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
export class LocalSearchStore<Row = any> {
  @observableRef accessor list: readonly Row[];
  @observableRef accessor searchFuc: MatchTest<Row>;
  @observable accessor searchValue = '';

  constructor(list: readonly Row[] = [], searchFuc: MatchTest<Row> = () => true) {
    this.list = list;
    this.searchFuc = searchFuc;
  }

  /** Nothing until something is typed. */
  @computed get searchList(): readonly Row[] {
    const { list, searchFuc, searchValue } = this;
    return searchValue === '' ? [] : list.filter((record) => searchFuc(record, searchValue));
  }

  @action changeSearch(text: string) {
    this.searchValue = text;
  }

  @action changeRecords(list: readonly Row[] = [], searchFuc: MatchTest<Row> = () => true) {
    this.list = list;
    this.searchFuc = searchFuc;
  }
}
