import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import { GoneView } from './GoneView';
import { NoNetworkView } from './NoNetworkView';

interface LoadStateProps {
  loading: LoadingFlag;
  /** The flag is a store's, where an earlier screen may have left it: only a load that begins from now on counts. */
  isShared?: boolean;
  /** Shown after a failure that brings no message of its own. */
  message?: string;
  /** See `EmptyView`. */
  code?: string;
  onRefresh?: () => void;
  /** The answer was empty: there is no such record any more. */
  isGone?: boolean;
  /** Left out by a screen that returns this in place of itself until it has loaded. */
  children?: () => ReactNode;
}

export const isEmptyRecord = (record: object | null | undefined) => !record || !Object.keys(record).length;

/** Draws its content once the load has succeeded. */
export const LoadState = observer(function LoadState({
  loading,
  isShared,
  message,
  code,
  onRefresh,
  isGone,
  children,
}: LoadStateProps) {
  const [hasSeen, setSeen] = useState(!isShared || loading === 1);
  if (loading === 1 && !hasSeen) setSeen(true);

  if (hasSeen && loading === 0) return isGone ? <GoneView /> : children?.();
  const failure = hasSeen ? failureOf(loading) : undefined;
  return (
    <NoNetworkView
      title={failure?.message || message}
      code={failure?.code ? String(failure.code) : code}
      isLoading={!failure}
      onRefresh={onRefresh}
    />
  );
});
