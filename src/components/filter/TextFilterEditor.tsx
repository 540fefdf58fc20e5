import { StyleSheet } from 'react-native';
import { spaces } from '~/theme/sizes';
import { SearchInput, type SearchInputProps } from '../search/SearchInput';

interface TextFilterEditorProps extends Omit<SearchInputProps, 'onChange'> {
  label?: string;
  onChange?: (text: string) => void;
  onConfirm?: () => void;
}

/** A text to search for; the keyboard's search key confirms it. */
export const TextFilterEditor = ({ label = '', onChange, onConfirm, ...rest }: TextFilterEditorProps) => (
  <SearchInput
    autoFocus
    height={40}
    style={styles.box}
    placeholder={`请输入${label}`}
    {...rest}
    onChangeText={onChange}
    onSubmitEditing={onConfirm}
  />
);

const styles = StyleSheet.create({ box: { marginVertical: spaces.edge, marginHorizontal: spaces.edge } });
