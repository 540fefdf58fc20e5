import { type FormCardGroup, GroupArray, getFormKey, SuiteType } from '~/components/form/schema';
import type { FormFieldSchema } from '~/components/form/types';
import { type List, listOf } from '../parts/values';
import { type BusinessRender, getBizCompsRenderFunc } from './businessViews';

interface BusinessEntry {
  dataKey: string;
  component: BusinessRender;
  hasComponent: true;
}

/** A business record, fields that share a card, or a suite. */
type GroupEntry = BusinessEntry | FormCardGroup | FormFieldSchema;

export const isCard = ({ type }: FormFieldSchema) => type === 'card' || type === 'suiteCard';

/** Cards and card arrays keep their own shape, also where the template calls them suites. */
export const isSuite = (field: FormFieldSchema) =>
  field.comType === SuiteType && !isCard(field) && field.type !== GroupArray;

/** Plain fields that follow each other share a card; business records, suites and card arrays stand alone. */
export function groupFields(template: List<FormFieldSchema>): GroupEntry[] {
  const entries: GroupEntry[] = [];
  let card: FormCardGroup | undefined;
  const addAlone = (entry: GroupEntry) => {
    entries.push(entry);
    card = undefined;
  };
  for (const field of listOf(template)) {
    const component = getBizCompsRenderFunc(field.type);
    const dataKey = getFormKey(field);
    if (component) addAlone({ dataKey, component, hasComponent: true });
    else if (isSuite(field)) addAlone(field);
    else if (field.type === GroupArray) addAlone({ hasBg: false, children: [{ ...field, dataKey }] });
    else {
      if (!card) {
        card = { hasBg: true, children: [] };
        entries.push(card);
      }
      card.children.push({ ...field, dataKey });
    }
  }
  return entries;
}
