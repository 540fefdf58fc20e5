import { ScrollView, StyleSheet } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { stockDirections } from '~/screens/Stock/shared/kinds';
import { StockMethodCards } from '~/screens/Stock/shared/StockMethods';
import { backgroundGaryColor, normalColor } from '~/theme/colors';

/** The ways of booking stock in, or out. */
export default function StockChooser({ route: { name } }: ScreenProps<'StockInChooser' | 'StockOutChooser'>) {
  const way = stockDirections[name === 'StockInChooser' ? 'in' : 'out'];
  useHeaderButton(`${way.word}记录`, () => navigate(way.records), { color: normalColor });
  return (
    <ScrollView style={styles.page}>
      <StockMethodCards way={way} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: backgroundGaryColor } });
