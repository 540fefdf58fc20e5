import type { LoadingFlag } from '~/framework/loading';
import type { EmptyViewProps } from '../states/EmptyView';
import { RetryLine } from '../states/RetryLine';

/** What a list without options shows while they load, and when they couldn't be loaded. */
export function loadingProps(flag: LoadingFlag, reload: () => void): EmptyViewProps | undefined {
  if (!flag) return undefined;
  if (flag === 1) return { isLoading: true };
  return {
    code: '500',
    style: { paddingTop: 20, paddingBottom: 20 },
    title: <RetryLine loading={flag} onRetry={reload} />,
  };
}
