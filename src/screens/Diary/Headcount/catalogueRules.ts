import type { WorkerMachineItem } from '~/services/Diary/headcount';
import { isCounted, itemOf } from './countRules';

/** The rows of a form as entries of the catalogue: what they count has the id there that is their `originalId`. */
export const toSelection = (rows: readonly WorkerMachineItem[]): WorkerMachineItem[] =>
  rows.map((row) => ({ ...row, id: itemOf(row) }));

/** Chosen for good, as the form has figures of it. */
export const staysChosen = (selection: readonly WorkerMachineItem[], { id }: WorkerMachineItem) =>
  selection.some((one) => one.id === id && isCounted(one));

export const isChosen = (selection: readonly WorkerMachineItem[], { id }: WorkerMachineItem) =>
  selection.some((one) => one.id === id);

export const without = (selection: readonly WorkerMachineItem[], { id }: WorkerMachineItem) =>
  selection.filter((one) => one.id !== id);

export const toggled = (selection: readonly WorkerMachineItem[], item: WorkerMachineItem) =>
  isChosen(selection, item) ? without(selection, item) : [...selection, item];

/** With what an entry is called now. */
export const renamed = (selection: readonly WorkerMachineItem[], item: WorkerMachineItem) => {
  const { id, name, unit, specifications } = item;
  return selection.map((one) => (one.id === id ? { ...one, name, unit, specifications } : one));
};
