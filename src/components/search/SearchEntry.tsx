import { CommonActions } from '@react-navigation/native';
import equal from 'fast-deep-equal';
import { useEffect, useRef } from 'react';
import { currentNavigator, navigate } from '~/navigation/navigate';
import type { SearchListParams } from '~/screens/Common/Search/routes';
import { SearchButton, type SearchButtonProps } from './SearchButton';

// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
export type SearchEntryProps<Row = any> = SearchButtonProps & Omit<SearchListParams<Row>, 'placeholder'>;

const hasName = (record: { name?: string } | null | undefined, text: string) => record?.name?.includes(text);

const searchOf = (key: string | undefined) =>
  currentNavigator()
    ?.getRootState()
    ?.routes.find((route) => route.key === key);

/** The search field above a list: a tap opens the search screen with what is to be searched. */
// biome-ignore lint/suspicious/noExplicitAny: see SearchEntryProps
export function SearchEntry<Row = any>({
  text = '请输入',
  onPress,
  style,
  dark,
  radius,
  btnStyle,
  btnTxtStyle,
  filterFuc = hasName as SearchListParams<Row>['filterFuc'],
  rowKey = 'id',
  ...search
}: SearchEntryProps<Row>) {
  const { data, defaultValue } = search;
  const opened = useRef<string>(undefined);

  const openSearch = () => {
    navigate('SearchList', { ...search, filterFuc, rowKey, placeholder: text });
    opened.current = currentNavigator()?.getRootState()?.routes.at(-1)?.key;
  };

  // The list may reload below the search screen, after a result was changed there.
  useEffect(() => {
    const shown = searchOf(opened.current);
    if (!shown || equal((shown.params as SearchListParams).data, data)) return;
    currentNavigator()?.dispatch({ ...CommonActions.setParams({ data }), source: shown.key });
  }, [data]);

  return (
    <SearchButton
      text={text}
      defaultValue={defaultValue}
      onPress={onPress ?? openSearch}
      style={style}
      dark={dark}
      radius={radius}
      btnStyle={btnStyle}
      btnTxtStyle={btnTxtStyle}
    />
  );
}
