import { StatusBar, type StatusBarStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { SearchBar, type SearchBarProps, useTallLayout } from './SearchBar';

interface SearchHeaderProps extends Omit<SearchBarProps, 'placeholderTextColor' | 'hasClear' | 'iconSize'> {
  iosBarStyle?: StatusBarStyle;
}

/** Takes the place of a search screen's title bar; its field is ready to be typed into. */
export function SearchHeader({ iosBarStyle, ...bar }: SearchHeaderProps) {
  const isTall = useTallLayout();
  return (
    <>
      {!isTall && <StatusBar backgroundColor={whiteColor} barStyle="dark-content" />}
      {isTall && iosBarStyle && <StatusBar barStyle={iosBarStyle} />}
      <SearchBar {...bar} />
    </>
  );
}
