import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SearchInput } from '~/components/search/SearchInput';
import { spaces } from '~/theme/sizes';

interface PickerSearchProps {
  placeholder?: string;
  /** Searches with the return key only, or when the field is emptied. */
  isOnSubmit?: boolean;
  onSearch: (text: string) => void;
}

export function PickerSearch({ placeholder = '搜索材料名称', isOnSubmit, onSearch }: PickerSearchProps) {
  const [text, setText] = useState('');
  return (
    <SearchInput
      height={40}
      placeholder={placeholder}
      style={styles.search}
      value={text}
      onChangeText={(next) => {
        setText(next);
        if (!isOnSubmit || !next) onSearch(next);
      }}
      onSubmitEditing={() => onSearch(text)}
    />
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: spaces.edge, marginVertical: spaces.s } });
