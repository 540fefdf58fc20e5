import equal from 'fast-deep-equal';
import { runInAction } from 'mobx';
import type { RootStore } from '~/stores/RootStore';
import { confirm } from '~/utils/feedback';
import { toFailure } from '~/utils/mistakes';
import { isRecord, plainCopy } from '~/utils/plainCopy';
import { traffic } from '~/utils/traffic';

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

/**
 * Asks first, then runs the method as `floatLoading` does. A cancelled question fails with `Cancelled`. `isDanger`
 * is for what can't be undone.
 */
// biome-ignore lint/suspicious/noExplicitAny: see Method
export function confirmAndLoading<Args extends any[]>(message: string | ((...args: Args) => string), isDanger = false) {
  return <This extends Store, Result>(method: Method<This, Args, Promise<Result>>) => {
    const run = floatLoading(method);
    return function (this: This, ...args: Args): Promise<Result> {
      const question = typeof message === 'string' ? message : message(...args);
      const operation = confirm(question, undefined, { isDanger }).then(() => run.apply(this, args));
      // The person has chosen the failure or been told of it: the caller need not wait for it.
      operation.catch(() => {});
      return operation;
    };
  };
}

interface Run {
  method: unknown;
  operation?: Promise<unknown>;
  args: readonly unknown[];
  projectId: string | undefined;
  companyId: string | undefined;
  mark: number;
}

/** The newest run behind each flag of each store. */
const newest = new WeakMap<object, Map<string, Run>>();
/** Stores behind the views that runs work on. */
const behind = new WeakMap<object, { store: object; allowed: () => boolean }>();

/**
 * Keeps a flag of the store while the method loads. The same call made again while it runs gets the
 * running operation, unless something was answered meanwhile, perhaps a write. A call with other arguments, or for another project or company, starts beside it,
 * and from then on the older one changes nothing in the store: what was asked for last is what stays.
 */
export function pageLoading(flagName: string) {
  // biome-ignore lint/suspicious/noExplicitAny: see Method
  return <This extends Store, Args extends any[], Result>(method: Method<This, Args, Promise<Result>>) =>
    function (this: This, ...args: Args): Promise<Result> {
      const view = behind.get(this);
      // What an overtaken load goes on to load is overtaken too.
      if (view && !view.allowed()) return method.apply(this, args);
      const store = (view?.store ?? this) as This;
      const mark = traffic.mark();
      const { projectId, companyId } = store.root ?? {};
      const runs = newest.get(store) ?? new Map<string, Run>();
      newest.set(store, runs);
      const last = runs.get(flagName);
      const isSame = last?.method === method && last.projectId === projectId && last.companyId === companyId;
      if (isSame && last.mark === mark && equal(last.args, args)) return last.operation as Promise<Result>;

      const run: Run = { method, args: plainCopy(args), projectId, companyId, mark };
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
        (error) => settle(toFailure(error)),
      );
      return operation;
    };
}

/** Drives a flag from an operation. */
export function setPageLoading(store: object, flagName: string, operation: Promise<unknown>) {
  setFlag(store, flagName, 1);
  operation.then(
    () => setFlag(store, flagName, 0),
    (error) => setFlag(store, flagName, toFailure(error)),
  );
}

function setFlag(store: object, name: string, flag: LoadingFlag) {
  runInAction(() => {
    (store as Record<string, LoadingFlag>)[name] = flag;
  });
}

const isStore = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !isRecord(value) && 'root' in value;

/** A view of the store through which its fields, and those of the stores it leads to, can be set only while `allowed`. */
function whileTrue<T extends object>(store: T, allowed: () => boolean): T {
  const view = new Proxy(store, {
    get: (target, key) => {
      const value: unknown = Reflect.get(target, key, target);
      return !allowed() && isStore(value) ? whileTrue(value, () => false) : value;
    },
    set: (target, key, value) => !allowed() || Reflect.set(target, key, value, target),
  });
  behind.set(view, { store, allowed });
  return view;
}
