import { observer } from 'mobx-react-lite';
import { useStores } from '~/stores/useStores';
import { LoadingOverlay } from './LoadingOverlay';

/** Covers the module while a store sends something. */
export const FullScreenLoading = observer(function FullScreenLoading() {
  const { loading } = useStores();
  return <LoadingOverlay loading={loading.fullLoading} />;
});
