import { useState } from 'react';
import type { MainStore } from '~/stores/MainStore';
import { useStores } from '~/stores/useStores';

export type ShownCompany = MainStore['companyInfo'];

/** A tab's own copy of the company, taken when the tab is first shown. `CompanyHeader` keeps it current. */
export function useFocusedCompanyInfo() {
  const { mainStore } = useStores();
  // A tab is made when it first gets the focus.
  const [companyInfo, setCompanyInfo] = useState<ShownCompany>(() => ({ ...mainStore.companyInfo }));
  return { companyInfo, setCompanyInfo };
}
