import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { DashboardSlice } from '~/services/DataCenter/dashboard';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { isPositive } from '~/utils/amounts';
import { AddMark, CardTitleBar } from './CardTitleBar';
import { alertColor } from './colors';
import { type CardProps, cardParts } from './editing';
import { SectionTitle } from './figures/SectionTitle';
import { partGrid, ReportIcon } from './ReportCard';

/** The groups that this version knows to draw. */
const groups = [
  'xiangmuyichang',
  'gongsiyichang',
  'jinduyichang',
  'cailiaoyichang',
  'hetongyichang',
  'zhifuyichang',
  'zhiliangyuanquanyichang',
  'qitayichang',
];

/** How many exceptions there are of each kind; a count opens them, or can be chosen by itself. */
export const ExceptionCard = ({ data: card, editing }: CardProps) => (
  <View>
    <CardTitleBar title={card.title} />
    {card.slices?.map((slice, i) => {
      if (slice.code === 'report_center') {
        return (
          <View key={slice.code} style={partGrid.part}>
            <ReportIcon slice={slice} />
          </View>
        );
      }
      if (!slice.code || !groups.includes(slice.code)) return null;
      return (
        <View key={slice.code}>
          <SectionTitle name={slice.title} noLine={i === 0} />
          <View style={partGrid.grid}>
            {slice.children?.map((count, at) => (
              <Count key={count.code ?? at} card={card} group={slice} count={count} editing={editing} />
            ))}
          </View>
        </View>
      );
    })}
  </View>
);

interface CountProps extends Pick<CardProps, 'editing'> {
  card: CardProps['data'];
  group: DashboardSlice;
  count: DashboardSlice;
}

function Count({ card, group, count, editing }: CountProps) {
  const { redirect } = useStores();
  const parts = editing && cardParts(card, editing);
  const { num, scheme } = count.data ?? {};
  const isRed = isPositive(num);
  return (
    <View style={partGrid.cell}>
      <TouchableOpacity
        style={partGrid.part}
        disabled={Boolean(parts) || !isRed || !scheme}
        onPress={() => scheme && redirect(scheme)}
        accessibilityRole="button"
      >
        <View style={[styles.bubble, isRed && styles.red]}>
          <Text style={styles.num}>{num ?? 0}</Text>
        </View>
        <Text style={partGrid.title}>{count.title}</Text>
      </TouchableOpacity>
      {parts && (
        <View style={partGrid.mark}>
          <AddMark
            small
            name={count.title}
            isAdded={parts.isAdded(count, group)}
            onAdd={() => parts.add(count, group)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    minWidth: 44,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 17,
    backgroundColor: '#999999',
  },
  red: { backgroundColor: alertColor },
  num: { fontSize: 18, fontWeight: '600', color: whiteColor },
});
