import type { ScreenProps } from '../../theme/headers';
import { SearchPanel } from './SearchPanel';
import { useSearchAnswers } from './useSearchAnswers';

/** Finds something for the screen that opened it, which gets the answer through its parameters. */
export default function SearchListScreen({ route: { params = {} } }: ScreenProps) {
  return <SearchPanel {...params} {...useSearchAnswers(params)} />;
}
