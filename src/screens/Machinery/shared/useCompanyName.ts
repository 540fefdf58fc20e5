import { useEffect, useState } from 'react';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';

/** A screen that the host opens directly has yet to ask for the name. */
export function useCompanyName() {
  const { root } = useStores().machineTeamStore;
  const [asked, setAsked] = useState<string>();
  useEffect(() => {
    if (!root.companyName) quietly(root.getCompanyName().then(setAsked));
  }, [root]);
  return root.companyName ?? asked;
}
