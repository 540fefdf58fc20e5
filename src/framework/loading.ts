import equal from 'fast-deep-equal';
import { runInAction } from 'mobx';
import type { RootStore } from '../stores/RootStore';
import { confirm } from '../utils/feedback';

/** Absent before the first run, 1 while running, 0 after success, the failure after a failure. */
export type LoadingFlag = undefined | 0 | 1 | { message?: string; code?: string | number };

export const failureOf = (flag: LoadingFlag) => (flag && flag !== 1 ? flag : undefined);

// biome-ignore lint/suspicious/noExplicitAny: a wrapper takes whatever its method takes
type Method<This, Args extends any[], Result> = (this: This, ...args: Args) => Result;
interface Store {
  root?: RootStore;
}

/** Covers the module while the method's operation runs. */
// biome-ignore lint/suspicious/noExplicitAny: see Method
export function floatLoading<This extends Store, Args extends any[], Result>(method: Method<This, Args, Result>) {
  return function (this: This, ...args: Args): Result {
    const result = method.apply(this, args);
    this.root?.loading.setFullLoading(result);
    return result;
  };
}

/** Asks first, then runs the method as `floatLoading` does. A cancelled question fails with `Cancelled`. */
// biome-ignore lint/suspicious/noExplicitAny: see Method
export function confirmAndLoading<Args extends any[]>(message: string | ((...args: Args) => string)) {
  return <This extends Store, Result>(method: Method<This, Args, Promise<Result>>) => {
    const run = floatLoading(method);
    return async function (this: This, ...args: Args): Promise<Result> {
      await confirm(typeof message === 'string' ? message : message(...args));
      return run.apply(this, args);
    };
  };
}

interface Run {
  method: unknown;
  operation?: Promise<unknown>;
  args: readonly unknown[];
  projectId: string | undefined;
  companyId: string | undefined;
}

/** The newest run behind each flag of each store. */
const newest = new WeakMap<object, Map<string, Run>>();
/** Stores behind the views that runs work on. */
const behind = new WeakMap<object, object>();

/**
 * Keeps a flag of the store while the method loads. The same call made again while it runs gets the
 * running operation. A call with other arguments, or for another project or company, starts beside it,
 * and from then on the older one changes nothing in the store: what was asked for last is what stays.
 */
export function pageLoading(flagName: string) {
  // biome-ignore lint/suspicious/noExplicitAny: see Method
  return <This extends Store, Args extends any[], Result>(method: Method<This, Args, Promise<Result>>) =>
    function (this: This, ...args: Args): Promise<Result> {
      const store = (behind.get(this) ?? this) as This;
      const { projectId, companyId } = store.root ?? {};
      const runs = newest.get(store) ?? new Map<string, Run>();
      newest.set(store, runs);
      const last = runs.get(flagName);
      const isSame = last?.method === method && last.projectId === projectId && last.companyId === companyId;
      if (isSame && equal(last.args, args)) return last.operation as Promise<Result>;

      const run: Run = { method, args, projectId, companyId };
      runs.set(flagName, run);
      const isNewest = () => runs.get(flagName) === run;
      let stays = false;
      let operation: Promise<Result>;
      try {
        operation = method.apply(
          whileTrue(store, () => stays || isNewest()),
          args,
        );
        run.operation = operation;
      } catch (error) {
        runs.delete(flagName);
        throw error;
      }
      const settle = (flag: LoadingFlag) => {
        stays = isNewest();
        if (!stays) return;
        runs.delete(flagName);
        setFlag(store, flagName, flag);
      };
      setFlag(store, flagName, 1);
      operation.then(
        () => settle(0),
        (error) => settle(error ?? {}),
      );
      return operation;
    };
}

/** Drives a flag from an operation. */
export function setPageLoading(store: object, flagName: string, operation: Promise<unknown>) {
  setFlag(store, flagName, 1);
  operation.then(
    () => setFlag(store, flagName, 0),
    (error) => setFlag(store, flagName, error ?? {}),
  );
}

function setFlag(store: object, name: string, flag: LoadingFlag) {
  runInAction(() => {
    (store as Record<string, LoadingFlag>)[name] = flag;
  });
}

/** A view of the store through which fields can be set only while `allowed`. */
function whileTrue<T extends object>(store: T, allowed: () => boolean): T {
  const view = new Proxy(store, {
    get: (target, key) => Reflect.get(target, key, target),
    set: (target, key, value) => !allowed() || Reflect.set(target, key, value, target),
  });
  behind.set(view, store);
  return view;
}
