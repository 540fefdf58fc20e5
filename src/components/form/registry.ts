import type { ComponentType } from 'react';

/**
 * The words in which screens and the service's approval templates name their fields.
 * `fieldTypes.ts` fills it when the module starts: fields can hold forms, and forms choose their fields here.
 */
// biome-ignore lint/suspicious/noExplicitAny: each component has settings of its own
export const FieldTypeRegistry: Record<string, ComponentType<any>> = {};
