import type { ReactElement } from 'react';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { Press } from '~/screens/Common/Search/routes';
import type { SubitemRecord } from '~/services/WorkingHours/subitem';

interface SubitemSearchBarProps {
  data: readonly SubitemRecord[];
  renderItem: (item: SubitemRecord, searchValue: string, press: Press) => ReactElement;
}

/** Finds sub-items among those loaded. */
export const SubitemSearchBar = ({ data, renderItem }: SubitemSearchBarProps) => (
  <SearchEntryBar<SubitemRecord>
    text="输入施工分项名称搜索"
    data={data}
    renderItem={({ item }, searchValue, press) => renderItem(item, searchValue, press)}
  />
);
