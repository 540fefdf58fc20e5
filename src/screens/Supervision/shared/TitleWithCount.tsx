import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';

/** The title of a table's first column, with the number of its rows. */
export const TitleWithCount = ({ name, count }: { name: string; count?: number | null }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>{`${name}(${count ?? ''})`}</Text>
);

const styles = StyleSheet.create({ title: { fontSize: 18, fontWeight: '500', color: '#272C45' } });
