import equal from 'fast-deep-equal';
import { isRecord } from '~/utils/plainCopy';
import { toPath, valueAt } from './names';
import type { FieldRelation, FieldRelationConfig, FieldValue, FormValues } from './types';

/** What the sources of a field do to it. */
interface RelationEffects {
  props: FormValues;
  /** Answers a tap on the field, which can't be used. */
  touchMessage?: string;
  isHidden: boolean;
  isReset: boolean;
  /** The value that the field takes over. */
  taken?: { value: FieldValue };
}

/** As the required rule sees it: 0 and false are values, an empty text or list is none. */
const hasValue = (value: unknown) =>
  value !== undefined && value !== null && value !== '' && !(Array.isArray(value) && !value.length);

/** Works out the effects from the values of the sources, now and at the last run. */
export function getEffects(config: FieldRelationConfig, values: FormValues, before: FormValues): RelationEffects {
  const effects: RelationEffects = { props: {}, isHidden: false, isReset: false };
  for (const [name, relation] of Object.entries(config)) {
    if (!relation) continue;
    const path = toPath(name);
    const value = valueAt(values, path);
    const previous = valueAt(before, path);
    if (!hasValue(value)) {
      if (relation.prev === 'hidden') return { ...effects, isHidden: true, touchMessage: undefined };
      if (relation.prev === 'touch' && effects.touchMessage === undefined) {
        effects.touchMessage = relation.prevMsg ?? '';
        continue;
      }
    }
    // An empty source clears the field only when it was emptied: a saved value outlives the first run.
    if (relation.defaultValue && (hasValue(value) || hasValue(previous))) {
      effects.taken = { value: take(relation.defaultValue, value) };
    }
    if (relation.init && hasValue(value) && hasValue(previous) && !equal(value, previous)) effects.isReset = true;
    for (const [property, from] of Object.entries(relation.props ?? {})) {
      effects.props[property] = from === true ? value : valueAt(value, toPath(from));
    }
  }
  return effects;
}

function take(from: NonNullable<FieldRelation['defaultValue']>, value: unknown) {
  const key = typeof from === 'object' ? from.key : from;
  return typeof key === 'string' && isRecord(value) ? value[key] : value;
}
