import type { ReactNode } from 'react';
import type { Loaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';

/** A part of a page that loads by itself, and can be asked for again when that fails. */
export const LoadedPart = ({ load, children }: { load: Loaded; children: ReactNode }) => (
  <>
    {load.isLoaded && children}
    {(!load.isLoaded || failureOf(load.loading)) && <RetryLine loading={load.loading} onRetry={load.reload} />}
  </>
);
