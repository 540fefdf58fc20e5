import type { ScreenProps } from '~/navigation/ScreenProps';
import { SearchPanel } from './SearchPanel';
import { useSearchAnswers } from './useSearchAnswers';

/** Finds something for the screen that opened it, which gets the answer through its parameters. */
export default function SearchListScreen({ route: { params } }: ScreenProps<'SearchList'>) {
  return <SearchPanel {...params} {...useSearchAnswers(params)} />;
}
