import { action, computed, observable, observableRef } from 'mobx';
import { Toast } from '~/utils/feedback';
import { isMistake, toFailure } from '~/utils/mistakes';
import { BaseStore } from './BaseStore';

/** The layer that covers the module while something is sent. */
export class LoadingStore extends BaseStore {
  @observableRef accessor running: readonly PromiseLike<unknown>[] = [];
  @observable accessor forced = false;

  /** On until the last running operation ends, so that nobody submits while an upload still runs. */
  @computed get fullLoading() {
    return this.forced || this.running.length > 0;
  }

  @action setFullLoading(operation: unknown) {
    if (!isPromise(operation)) return;
    this.running = [...this.running, operation];
    const end = action(() => {
      this.running = this.running.filter((one) => one !== operation);
    });
    operation.then(end, (error) => {
      end();
      // Waiting for the operation has taken it out of the unhandled ones.
      if (isMistake(error)) Toast.show(toFailure(error).message ?? '');
    });
  }

  /** For screens that manage the layer themselves; false also forgets what still runs. */
  @action changeFullLoading(value: boolean) {
    this.forced = value;
    if (!value) this.running = [];
  }

  getFullLoading() {
    return this.fullLoading;
  }
}

export const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
