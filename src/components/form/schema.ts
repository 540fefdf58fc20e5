import { getObjectValues } from '~/utils/objects';
import type { FieldAssociation, FormFieldSchema } from './types';

export const SuiteType = 'suite';
export const GroupArray = 'cardArray';

export interface FormCardGroup {
  /** Whether the group looks like a card. */
  hasBg: boolean;
  children: FormFieldSchema[];
}

type Items = readonly FormFieldSchema[] | null | undefined;

const nameOf = (schema: FormFieldSchema) => schema.dataKey || schema.id || '';

export const getFormKey = (schema: FormFieldSchema, parentKey?: string) =>
  [parentKey, nameOf(schema)].filter(Boolean).join('.');

/** The names of the fields from top to bottom. */
export const getFieldOrder = (items: Items, parentKey?: string): string[] =>
  (items ?? []).filter(Boolean).flatMap((item) => {
    const key = getFormKey(item, parentKey);
    const inner = item.type === GroupArray ? [] : getFieldOrder(item.children, item.type === 'card' ? undefined : key);
    return [...inner, key];
  });

/** Gathers fields into cards; suites and card arrays stand alone. Only the last card can be without its look. */
export function getFormData(items: Items, isLastCard: boolean) {
  if (!items) return items;
  const groups: FormCardGroup[] = [];
  let card: FormFieldSchema[] = [];
  const close = (hasBg: boolean) => {
    if (card.length) groups.push({ hasBg, children: card });
    card = [];
  };
  for (const item of items) {
    // Templates of the service can hold nothing in a place.
    if (!item) continue;
    const isAlone = item.comType === SuiteType || item.type === GroupArray;
    if (isAlone || item.group) close(true);
    card.push(item);
    if (isAlone) close(false);
  }
  close(isLastCard);
  return groups;
}

/** By the name of a source, what it shows. */
export type Associations = Record<string, FieldAssociation>;

export const getAssociations = (items: Items): Associations =>
  Object.fromEntries((items ?? []).flatMap((item) => (item?.association ? [[nameOf(item), item.association]] : [])));

/** Whether some source lists the field and doesn't show it at its present value. */
export function isHidden(associations: Associations, id: string | undefined, readSource: (source: string) => unknown) {
  if (!id) return false;
  return Object.entries(associations).some(([source, shown]) => {
    if (!getObjectValues(shown).some((ids) => ids?.includes(id))) return false;
    return !shown[String(readSource(source))]?.includes(id);
  });
}
