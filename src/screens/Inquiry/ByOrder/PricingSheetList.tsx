import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { DateGroupedList } from './lists/DateGroupedList';

/** The project's pricing sheets that have been approved. */
export default function PricingSheetList() {
  const { enquiryStore } = useStores();
  const load = useLoaded(() => enquiryStore.fetchQuoteFixedList());
  return (
    <DateGroupedList
      load={load}
      placeholder="搜索材料/供应商名称"
      searched={({ subjectName, supplierName }) => [subjectName, supplierName]}
      dateOf={({ approvalTime }) => String(formatDate(approvalTime) || '')}
      lookOf={({ processId, fixedName, subjectName, supplierName }) => ({
        title: `${subjectName ?? ''}材料定价单`,
        note: `供应商: ${supplierName ?? '-'}`,
        onPress: () => navigate('EnquirySupplierDetail', { processId, title: fixedName ?? undefined }),
      })}
      empty={{ code: '500', title: '暂无内容' }}
    />
  );
}
