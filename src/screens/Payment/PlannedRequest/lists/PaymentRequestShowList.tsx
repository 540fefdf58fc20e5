import Funnel from 'lucide-react-native/icons/funnel';
import { useMemo, useState } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { LoadFailure } from '~/components/states/LoadFailure';
import { navigate } from '~/navigation/navigate';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { listTable, opensRequest, requestColumns } from './columns';
import { PaymentRequestFilterPanel } from './PaymentRequestFilterPanel';

/** The project's requests of the first version, single ones and batches. */
export default function PaymentRequestShowList() {
  const { paymentRequestStore: store } = useStores();
  const list = store.requestListPageStore;
  const columns = useMemo(() => requestColumns(list), [list]);
  const applicants = useLoaded(() => store.fetchApplyUsers());
  const [isOpen, setOpen] = useState(false);

  useShownAgain(() => quietly(list.refreshList()));
  useHeaderButton('筛选', () => setOpen((open) => !open), { icon: Funnel, color: whiteColor });

  return (
    <BluePage>
      <SearchButtonBar dark radius onPress={() => navigate('PaymentRequestShowListSearch')} />
      <PagedListView {...listTable} store={list} columns={columns} onRow={opensRequest} />
      <PaymentRequestFilterPanel
        isOpen={isOpen}
        applicants={applicants.data?.slice(1).flatMap(({ title }) => title || []) ?? []}
        onConfirm={(filter) => {
          setOpen(false);
          quietly(list.initList(filter));
        }}
      >
        <LoadFailure of={applicants} />
      </PaymentRequestFilterPanel>
    </BluePage>
  );
}
