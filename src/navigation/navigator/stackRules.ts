import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import equal from 'fast-deep-equal';
import { holdsWork } from '../navigate';

type State = StackNavigationState<ParamListBase>;

/** Where our stacks differ from React Navigation's own. `startParams` are those of the first screen alone. */
export function stackRules(startParams?: object) {
  /** The keys of all screens that have been on the stack. */
  const seen = new Set<string>();

  return <Action extends NavigationAction>(original: Router<State, Action>): Partial<Router<State, Action>> => ({
    getInitialState(options) {
      const state = original.getInitialState(options);
      return startParams ? { ...state, routes: [{ ...state.routes[0], params: startParams }] } : state;
    },

    getStateForAction(state, action, options) {
      for (const { key } of state.routes) seen.add(key);
      const { type, source, payload } = action as NavigationAction & { payload?: { name?: string; params?: object } };

      // Back to a route that is open already, which keeps its parameters unless it is given others.
      if (type === 'NAVIGATE') {
        const at = state.routes.findLastIndex(({ name }) => name === payload?.name);
        const isOther = payload?.params && !equal(valuesOf(state.routes[at]?.params), valuesOf(payload.params));
        const lost = at < 0 ? [] : state.routes.slice(isOther ? at : at + 1);
        // Something may have been typed there: the new screen opens above.
        if (lost.some(({ key }) => holdsWork(key)))
          return original.getStateForAction(state, { ...action, type: 'PUSH' }, options);
        const back = { ...action, payload: { merge: !payload?.params, ...withoutBlanks(payload), pop: true } };
        return original.getStateForAction(state, back, options);
      }

      // The second tap of a double one finds its screen on top already.
      const top = state.routes[state.index];
      if (type === 'PUSH' && top.name === payload?.name && equal(valuesOf(top.params), valuesOf(payload.params)))
        return state;

      // A screen that is no longer on top closes itself, if it is still there, and never another.
      if (type === 'GO_BACK' && source && seen.has(source) && source !== top.key) {
        if (state.routes.findIndex(({ key }) => key === source) < 1) return state;
        return { ...state, index: state.index - 1, routes: state.routes.filter(({ key }) => key !== source) };
      }
      return original.getStateForAction(state, action, options);
    },
  });
}

/** Callbacks are made anew at each tap. */
const valuesOf = (params: object = {}) =>
  Object.entries(withoutBlanks(params)).filter(([, value]) => typeof value !== 'function');

const withoutBlanks = (record: object = {}) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));
