import { useLoaded } from '../../../components/hooks/useLoaded';
import { useStores } from '../../../stores/useStores';

/** A screen that the host opens directly has yet to ask for the name. */
export function useCompanyName() {
  const { root } = useStores().machineTeamStore;
  const { data } = useLoaded(async () => root.companyName || root.getCompanyName());
  return data ?? root.companyName;
}
