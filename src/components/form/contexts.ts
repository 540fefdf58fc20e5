import { createContext } from 'react';

/** Inside a field that is bound to a form, which answers every change at once. */
export const IsBound = createContext(false);

/** Inside a field that isn't displayed. */
export const IsHidden = createContext(false);

/** The record that the form's fields start from. */
export const InitialValues = createContext<object | null | undefined>(undefined);
