import { useSyncExternalStore } from 'react';
import type { FormObject } from './FormObject';
import type { FieldValue } from './types';

/** The value of another field, and a redraw whenever it changes. */
export const useFormValue = (form: FormObject, name: string): FieldValue =>
  useSyncExternalStore(form.subscribe, () => form.getFieldValue(name));
