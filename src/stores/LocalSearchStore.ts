import { action, computed, observable, observableRef } from 'mobx';

export type MatchTest<Row> = (record: Row, text: string) => unknown;

const everyRecord = () => true;

/** Searches records that are there already. */
// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
export class LocalSearchStore<Row = any> {
  @observableRef accessor list: readonly Row[] = [];
  @observableRef accessor searchFuc: MatchTest<Row> = everyRecord;
  @observable accessor searchValue = '';

  constructor(list?: readonly Row[] | null, searchFuc?: MatchTest<Row>) {
    this.changeRecords(list, searchFuc);
  }

  /** Nothing until something is typed. */
  @computed get searchList(): readonly Row[] {
    const { list, searchFuc, searchValue } = this;
    return searchValue === '' ? [] : list.filter((record) => searchFuc(record, searchValue));
  }

  @action changeSearch(text: string) {
    this.searchValue = text;
  }

  @action changeRecords(list?: readonly Row[] | null, searchFuc?: MatchTest<Row>) {
    this.list = list ?? [];
    this.searchFuc = searchFuc ?? everyRecord;
  }
}
