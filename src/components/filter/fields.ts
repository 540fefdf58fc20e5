import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each kind of field holds a value of its own
type Value = any;

/** What each field of a bar holds, by the field's key. A cleared field keeps its entry, without a value. */
export type FilterValues = Readonly<Record<string, Value>>;

/** What every editor of a field gets, beside the properties of the field itself. */
export interface EditorProps {
  value?: Value;
  onChange: (value?: Value) => void;
  /** Takes over what has been chosen so far. */
  onConfirm: () => void;
}

/** One filter of a `FilterBar`: what it is called, how it is edited and what the service is asked for it. */
export interface FieldItem {
  /** Names the value, and the request parameter unless `keys` does. */
  key: string;
  /** Shown while nothing is chosen. */
  label: string;
  /** The editor; `auto` takes `component`. */
  comType?:
    | 'date'
    | 'number'
    | 'supplier'
    | 'organization'
    | 'machine'
    | 'list'
    | 'asyncList'
    | 'input'
    | 'auto'
    | (string & {});
  /** Share of the bar's width. */
  flex?: number;
  /** Lets the screen choose a value its own way, in place of an editor below the bar. */
  onPress?: (value: Value, setValue: (value?: Value) => void) => void;
  /** Parameters that get the two ends of a range. */
  keys?: readonly [string, string];
  /** Sends the two ends as a record under `key`. */
  hasKey?: boolean;
  /** Lists: what is sent of the chosen record. */
  rowKey?: string | ((record: Value) => unknown);
  /** Lists: what is shown of the chosen record. */
  labelKey?: string;
  /** What is sent; also asked once the field has been cleared. */
  dealValue?: (value: Value) => unknown;
  /** What the bar shows of a value. */
  dealShowValue?: (value: Value) => string;
  component?: ComponentType<Value>;
  /** `auto`: whether the choice waits for "确认". */
  hasFooter?: boolean;
  /** Everything else goes to the editor. */
  [editorProperty: string]: unknown;
}

/** What a bar shows of a field: its label until something is chosen. */
export function getShowValue(field: FieldItem, value: Value) {
  if (!value) return field.label;
  const text = readShowValue(field, value);
  // A record without a name must not leave the cell blank, nor may one be drawn as text.
  return typeof text === 'string' || typeof text === 'number' ? text || field.label : field.label;
}

function readShowValue({ comType, labelKey = 'name', dealShowValue }: FieldItem, value: Value): unknown {
  if (dealShowValue) return dealShowValue(value);
  switch (comType) {
    case 'date':
      return join(value, '/');
    case 'number':
      return join(value, '-');
    case 'organization':
      return value.userName;
    case 'supplier':
      return value.supplierName;
    case 'machine':
      return value.materialName;
    case 'list':
    case 'asyncList':
      return value[labelKey];
    default:
      return value;
  }
}

const join = (range: Value, mark: string) => (Array.isArray(range) ? range.join(mark) : range);

/** The request parameters for what has been chosen. Cleared fields send theirs without a value, to lift the old filter. */
export function getSearchValue(values: FilterValues = {}, fields: readonly FieldItem[] = []) {
  const parameters: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(values)) {
    const field = fields.find((one) => one.key === key);
    const parameter = field ? readParameter(field, value) : value;
    if (field?.keys && !field.hasKey) Object.assign(parameters, parameter);
    else parameters[key] = parameter;
  }
  return parameters;
}

function readParameter({ comType, rowKey = 'id', keys, dealValue }: FieldItem, value: Value): unknown {
  if (dealValue) return dealValue(value);
  if (keys) return { [keys[0]]: value?.[0], [keys[1]]: value?.[1] };
  if (value === undefined || value === null) return value;
  switch (comType) {
    case 'supplier':
      return value.supplierId;
    case 'organization':
      return value.userId;
    case 'machine':
      return value.materialName;
    case 'list':
    case 'asyncList':
      return typeof rowKey === 'function' ? rowKey(value) : value[rowKey];
    default:
      return value;
  }
}
