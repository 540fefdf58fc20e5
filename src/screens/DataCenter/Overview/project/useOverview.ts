import { createContext, useContext, useEffect } from 'react';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import type { ProjectBaseData } from '~/services/DataCenter/projectData';

/** What is loaded anew when the page is pulled down. */
export const OverviewLoads = createContext<Set<() => Promise<void>>>(new Set());

/** The base figures, which several parts of the page show. */
export const BaseData = createContext<Loaded<ProjectBaseData> | undefined>(undefined);

/** What one card shows under its present choice. Pulling the page down asks for just that again. */
export function useOverview<T>(load: () => Promise<T>, subject?: unknown): Loaded<T> {
  const loads = useContext(OverviewLoads);
  const loaded = useLoaded(load, subject);
  const { reload } = loaded;
  useEffect(() => {
    loads.add(reload);
    return () => void loads.delete(reload);
  }, [loads, reload]);
  return loaded;
}
