import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FormObject } from './FormObject';

// biome-ignore lint/suspicious/noExplicitAny: each field knows its own value
export type FieldValue = any;
export type FormValues = Record<string, FieldValue>;

export interface FieldRule {
  required?: boolean;
  message?: string;
  pattern?: RegExp;
  /** Fails with the message for the person, or calls back: with that message, or with nothing when all is well. */
  // biome-ignore lint/suspicious/noConfusingVoidType: one that calls back returns nothing
  validator?: (rule: unknown, value: FieldValue, callback: (message?: string) => void) => Promise<unknown> | void;
}

/** How a field is bound to the form; further options of rc-field-form's `Field` pass through. */
export interface FieldOptions {
  initialValue?: FieldValue;
  rules?: readonly FieldRule[] | null;
  /** After the form has taken what the field reports. */
  onChange?: (...args: FieldValue[]) => unknown;
  [option: string]: unknown;
}

/** A component that takes `FieldComponentProps`, or an element that is ready. Define it outside of any render. */
// biome-ignore lint/suspicious/noExplicitAny: each component has settings of its own
export type FieldComponent = ComponentType<any> | ReactElement;

/** By the source's value, the ids of the fields that are shown while it has that value. */
export type FieldAssociation = Record<string, readonly string[] | null>;

export interface FieldRelation {
  /** While the source has no value: "hidden" hides the field, "touch" answers a tap with `prevMsg`. */
  prev?: 'hidden' | 'touch';
  prevMsg?: string;
  /** The field takes the source's value, or that member of it. */
  defaultValue?: boolean | string | { key: string };
  /** Starts afresh when the source changes from one value to another. */
  init?: boolean;
  /** Properties of the component: the source's value, or what lies at that path in it. */
  props?: Record<string, true | string>;
}

/** By the path of a source. */
export type FieldRelationConfig = Record<string, FieldRelation | null>;

/** One field, as screens write it and approval templates deliver it. */
export interface FormFieldSchema {
  id?: string;
  /** The field's name in the values; its `id` when absent. */
  dataKey?: string;
  /** A key of `FieldTypeRegistry`. */
  type?: string;
  component?: FieldComponent;
  /** "suite": the children's values lie under this item's name. */
  comType?: string;
  /** Opens a new card. */
  group?: boolean;
  children?: readonly FormFieldSchema[];
  label?: string;
  required?: boolean;
  config?: FieldOptions;
  /** Properties of the component; its `placeholder` is also what a missing value is refused with. */
  comConfig?: Record<string, FieldValue>;
  /** Stands in a band under the field. */
  warningInfo?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the field's column, where the schema also makes a table. */
  width?: number;
  association?: FieldAssociation;
  /** The names of the fields that this one depends on. */
  relations?: readonly string[];
  relationConfig?: FieldRelationConfig;
  /** In a card: drawn without being bound to the form. */
  isGroup?: boolean;
}

export type GetComponent = (schema: FormFieldSchema) => FieldComponent | undefined;

/**
 * What every field component receives from the form, besides the keys of the schema's `comConfig`.
 * All are optional, so that screens can place a field on their own.
 */
export interface FieldComponentProps<Value = FieldValue> {
  value?: Value;
  /** Gets a whole new value; the old one is never changed. */
  onChange?: (value: Value) => void;
  label?: string;
  required?: boolean;
  /** Present only while there are messages to show. */
  errors?: readonly string[];
  showError?: boolean;
  group?: boolean;
  /** The schema's children. */
  child?: readonly FormFieldSchema[];
  /** The field's full name in the form. */
  formKey?: string;
  form?: FormObject;
  /** The whole list that the form draws. */
  formItems?: readonly FormFieldSchema[];
  initialValue?: Value;
  getComponent?: GetComponent;
  getFieldError?: FormObject['getFieldError'];
  getFieldDecorator?: FormObject['getFieldDecorator'];
}
