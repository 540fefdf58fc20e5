import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { ThinLine } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { uriPrefix } from '~/utils/links';
import { CardTitleBar } from './CardTitleBar';
import { alertColor } from './colors';
import { type CardProps, wholeCard } from './editing';

/** What the service advises the managers to do. */
export function SuggestionCard({ data: card, editing }: CardProps) {
  const { redirect } = useStores();
  return (
    <View>
      <CardTitleBar {...wholeCard(card, editing)} />
      {card.slices?.map(({ id, title, data }, i) => (
        <View key={id ?? i}>
          {i > 0 && <ThinLine />}
          <TouchableOpacity
            style={styles.row}
            disabled={Boolean(editing)}
            onPress={() => redirect(`${uriPrefix}manager/suggest`)}
            accessibilityRole="button"
          >
            <Text style={styles.title}>{title}</Text>
            <View style={styles.badge}>
              <Text style={styles.num}>{data?.num ?? 0}</Text>
            </View>
            <Chevron />
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: { flex: 1, fontSize: 17 },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: alertColor,
  },
  num: { fontSize: 12, color: whiteColor },
});
