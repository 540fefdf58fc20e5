import { createContext, use } from 'react';
import type { MaterialSelectedStore } from '~/stores/Material/MaterialSelectedStore';
import { useStores } from '~/stores/useStores';

/** What one open picker offers and holds: another one above it changes none of it. */
export const PickerStore = createContext<MaterialSelectedStore | undefined>(undefined);

export function usePicker() {
  const { materialSelectedStore } = useStores();
  return use(PickerStore) ?? materialSelectedStore;
}
