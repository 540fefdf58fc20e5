/*
 * Loads open and finished urges separately and shows them as two tabs with their counts in the
 * headings. The current tab is kept only for the search button in the header, which passes it on
 * as the status to search.
 */
import SearchIcon from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { normalColor } from '~/theme/colors';
import { UrgeRecordList } from './UrgeRecordList';

/** Whom the person has urged, and what became of it. */
export default function MyUrges() {
  const { exceptionStore } = useStores();
  // Both lists are asked for at once, so each heading can show its count before its tab is opened.
  const finished = useLoaded(() => exceptionStore.fetchMyUrgedList());
  const open = useLoaded(() => exceptionStore.fetchMyUrgingList());
  const [tab, setTab] = useState(0);
  // Tab 0 searches status 1 and tab 1 status 2. This rests on the order of the pages below:
  // swapping them would search the wrong urges.
  useHeaderButton('搜索', () => navigate('MyUrgeSearch', { status: tab + 1 }), {
    icon: SearchIcon,
    color: normalColor,
  });
  return (
    <TabView
      onChangeTab={({ i }) => setTab(i)}
      pages={[
        { heading: `未完成${countOf(open)}`, content: <UrgeRecordList load={open} /> },
        { heading: `已完成${countOf(finished)}`, content: <UrgeRecordList load={finished} /> },
      ]}
    />
  );
}

/**
 * Before the list is loaded there is no count, so an unknown number doesn't pass for none; a
 * loaded list without data reads (0).
 */
const countOf = ({ isLoaded, data }: Loaded<readonly unknown[]>) => (isLoaded ? `(${data?.length ?? 0})` : '');
