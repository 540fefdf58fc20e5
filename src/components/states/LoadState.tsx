import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { failureOf, type LoadingFlag } from '../../framework/loading';
import { NoNetworkView } from './NoNetworkView';

interface LoadStateProps {
  loading: LoadingFlag;
  /** Shown after a failure that brings no message of its own. */
  message?: string;
  /** See `EmptyView`. */
  code?: string;
  onRefresh?: () => void;
  /** Left out by a screen that returns this in place of itself until it has loaded. */
  children?: () => ReactNode;
}

/** Draws its content once a load that began under its eyes has succeeded. */
export const LoadState = observer(function LoadState({ loading, message, code, onRefresh, children }: LoadStateProps) {
  const [hasSeen, setSeen] = useState(loading === 1);
  if (loading === 1 && !hasSeen) setSeen(true);

  if (hasSeen && loading === 0) return children?.();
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
