import type { RootStore } from '../stores/RootStore';

export class BaseStore {
  constructor(readonly root: RootStore) {}
}
