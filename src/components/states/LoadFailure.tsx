import { failureOf, type LoadingFlag } from '~/framework/loading';
import { RetryLine } from './RetryLine';

/** Stands where something would be that could not be loaded, and asks for it again. Nothing while it loads. */
export const LoadFailure = ({ of }: { of: { loading: LoadingFlag; reload: () => unknown } }) =>
  failureOf(of.loading) ? <RetryLine loading={of.loading} onRetry={of.reload} /> : null;
