import { action, computed, observable, observableRef } from 'mobx';
import { PagedListStore } from '~/framework/PagedListStore';
import { type AlbumFilters, getResourceList, type PhotoDayGroup } from '~/services/SiteCircle/album';
import type { RootStore } from '~/stores/RootStore';

interface AlbumAnswer {
  allCount?: number | null;
}

/** Photos day by day; `onFirstPage` hears of every load that starts over. */
export function photoPages(root: RootStore, filters: AlbumFilters, onFirstPage?: () => unknown) {
  const store: PagedListStore<PhotoDayGroup, AlbumAnswer> = new PagedListStore(
    getResourceList,
    root,
    () => ({ filters }),
    {
      isNotif: true,
      dataKey: 'records',
      nextKey: 'nextDay',
      onRefresh: () => {
        if ((store.params.curPage ?? 1) === 1) onFirstPage?.();
      },
    },
  );
  return store;
}

/** The photos of one album, and those that are ticked in it. Each album screen has its own. */
export class AlbumStore {
  @observableRef accessor albumPageStore: PagedListStore<PhotoDayGroup, AlbumAnswer>;
  /** By the photos' keys, so that a tick redraws its own photo alone. */
  private readonly ticked = observable.map<string, true>();

  constructor(
    private readonly root: RootStore,
    filters: AlbumFilters,
  ) {
    this.albumPageStore = this.pages(filters);
  }

  @action search(filters: AlbumFilters) {
    this.clearSelectList();
    this.albumPageStore = this.pages(filters);
  }

  isSelected(key: string) {
    return this.ticked.has(key);
  }

  /** In the order in which they are shown. */
  @computed get getSelectedImageKeys() {
    return this.ticked.size ? this.loadedKeys.filter((key) => this.ticked.has(key)) : [];
  }

  @computed get selectedCount() {
    return this.getSelectedImageKeys.length;
  }

  /** Of the photos loaded so far. */
  @action setSelectAll(isSelected: boolean) {
    this.ticked.replace(isSelected ? this.loadedKeys.map((key) => [key, true]) : []);
  }

  clearSelectList() {
    this.setSelectAll(false);
  }

  @action setSelectedList(key: string) {
    if (!this.ticked.delete(key)) this.ticked.set(key, true);
  }

  private get loadedKeys() {
    return this.albumPageStore.list.flatMap(({ images }) => images?.map(({ key }) => key) ?? []);
  }

  private pages(filters: AlbumFilters) {
    // What an answer to earlier filters brings is shown no more.
    const store = photoPages(this.root, filters, () => store === this.albumPageStore && this.clearSelectList());
    return store;
  }
}
