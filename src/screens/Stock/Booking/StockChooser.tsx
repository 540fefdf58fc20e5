import { ScrollView, StyleSheet } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { stockDirections } from '~/screens/Stock/shared/kinds';
import { StockMethodCards } from '~/screens/Stock/shared/StockMethods';
import { useStores } from '~/stores/useStores';
import { backgroundGaryColor, normalColor } from '~/theme/colors';

/** The ways of booking stock in, or out. Coming back here abandons what was begun. */
export default function StockChooser({ route: { name } }: ScreenProps<'StockInChooser' | 'StockOutChooser'>) {
  const way = stockDirections[name === 'StockInChooser' ? 'in' : 'out'];
  const store = useStores()[way.store];
  useShownAgain(() => store.begin());
  useHeaderButton(`${way.word}记录`, () => navigate(way.records), { color: normalColor });
  return (
    <ScrollView style={styles.page}>
      <StockMethodCards way={way} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: backgroundGaryColor } });
