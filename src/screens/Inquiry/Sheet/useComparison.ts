import equal from 'fast-deep-equal';
import { useRef } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import type { QuoteComparison } from '~/services/Inquiry/enquirySheet';
import { useStores } from '~/stores/useStores';
import { QuoteSelection } from './shared/QuoteSelection';

/** The quotes on an enquiry sheet. Ticks outlast a reload that brings nothing new, and the filter outlasts any. */
export function useComparison(id: string, projectId?: string) {
  const { enquiryStore } = useStores();
  const display = useRef<0 | 1>(undefined);
  const last = useRef<{ comparison: QuoteComparison | null; quotes: QuoteSelection }>(undefined);

  const loaded = useLoaded(async () => {
    const isAppointDisplay = display.current;
    const comparison = await enquiryStore.fetchEnquiryCompare({ id, projectId, isAppointDisplay });
    if (!last.current || !equal(comparison, last.current.comparison)) {
      last.current = { comparison, quotes: new QuoteSelection(comparison?.infoList, comparison?.supplierList) };
    }
    return { ...last.current, isFiltered: isAppointDisplay === 0 };
  }, id);

  /** Between all materials and those without a supplier. */
  const toggleFilter = () => {
    display.current = loaded.data?.isFiltered ? 1 : 0;
    return loaded.reload();
  };
  return { ...loaded, toggleFilter };
}
