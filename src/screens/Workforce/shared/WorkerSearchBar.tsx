import type { ReactElement } from 'react';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { WorkerRecord } from '~/services/Workforce/worker';

interface WorkerSearchBarProps {
  /** All workers, whatever the star filter shows. */
  data: readonly WorkerRecord[];
  btnTxt?: string;
  onBtnPress?: () => void;
  renderItem: (worker: WorkerRecord, searchValue: string, press: (worker: WorkerRecord) => void) => ReactElement;
  /** The search closes afterwards. */
  onItemPress: (worker: WorkerRecord) => void;
}

const isFound = (worker: WorkerRecord, text: string) =>
  Boolean(worker.name?.includes(text) || worker.fullPinYin?.includes(text));

/** Finds workers of the library by name or pinyin. */
export const WorkerSearchBar = ({
  data,
  btnTxt = '只看星标',
  onBtnPress,
  renderItem,
  onItemPress,
}: WorkerSearchBarProps) => (
  <SearchEntryBar<WorkerRecord>
    text="请输入"
    data={data}
    rowKey="baseId"
    filterFuc={isFound}
    btnTxt={btnTxt}
    onBtnPress={onBtnPress}
    renderItem={({ item }, searchValue, press) => renderItem(item, searchValue, press(onItemPress))}
  />
);
