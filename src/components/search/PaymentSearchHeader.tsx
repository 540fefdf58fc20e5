import { StyleSheet } from 'react-native';
import magnifier from '~/assets/icon_search.png';
import { SearchBar, type SearchBarProps, useTallLayout } from './SearchBar';

type PaymentSearchHeaderProps = Pick<
  SearchBarProps,
  'value' | 'placeholder' | 'onChangeText' | 'onSubmit' | 'onCancel'
>;

/** The search bar of the payment lists. */
export function PaymentSearchHeader(props: PaymentSearchHeaderProps) {
  const isTall = useTallLayout();
  return (
    <SearchBar
      {...props}
      searchIcon={magnifier}
      iconSize={20}
      hasClear={false}
      inputStyle={styles.field}
      placeholderTextColor={isTall ? undefined : '#CFD0D5'}
      cancleStyle={styles.cancel}
    />
  );
}

const styles = StyleSheet.create({
  field: { height: 38, borderRadius: 20, borderColor: '#0289DC' },
  cancel: { fontSize: 16, color: '#272C45' },
});
