import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { amountColor } from '~/theme/colors';

/** A column's title with the count of all rows, loaded or not. */
export const CountedTitle = observer(function CountedTitle({ name, list }: { name: string; list: { total: number } }) {
  return (
    <Text style={styles.title}>
      {name}(<Text style={[styles.title, styles.count]}>{list.total || 0}</Text>)
    </Text>
  );
});

const styles = StyleSheet.create({
  title: { fontSize: 14, fontWeight: '500' },
  count: { color: amountColor },
});
