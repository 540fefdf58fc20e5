import type { ComponentType } from 'react';
import InputRow from './fields/InputRow';

/** The words in which screens and the service's approval templates name their fields. */
// biome-ignore lint/suspicious/noExplicitAny: each component has settings of its own
export const FieldTypeRegistry: Record<string, ComponentType<any>> = {
  default: InputRow,
  singleInput: InputRow,
};
