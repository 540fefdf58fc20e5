import ChartIcon from 'lucide-react-native/icons/chart-column-big';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconTile } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import type { DashboardSlice } from '~/services/DataCenter/dashboard';
import { useStores } from '~/stores/useStores';
import { AddMark, CardTitleBar } from './CardTitleBar';
import { type CardProps, cardParts } from './editing';

/** The reports of the report centre, each of which opens or can be chosen by itself. */
export function ReportCard({ data: card, editing }: CardProps) {
  const { redirect } = useStores();
  const parts = editing && cardParts(card, editing);
  return (
    <View>
      <CardTitleBar title={card.title} />
      <View style={partGrid.grid}>
        {card.slices?.map((slice, i) => {
          const link = slice.data?.schema;
          return (
            <View key={slice.code ?? i} style={partGrid.cell}>
              <TouchableOpacity
                style={partGrid.part}
                disabled={Boolean(parts) || !link}
                onPress={() => link && redirect(link)}
                accessibilityRole="button"
              >
                <ReportIcon slice={slice} />
              </TouchableOpacity>
              {parts && (
                <View style={partGrid.mark}>
                  <AddMark small name={slice.title} isAdded={parts.isAdded(slice)} onAdd={() => parts.add(slice)} />
                </View>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

export const ReportIcon = ({ slice }: { slice: DashboardSlice }) => (
  <>
    <IconTile icon={ChartIcon} size={38} />
    <Text style={partGrid.title}>{slice.title}</Text>
  </>
);

/** Parts in three columns, with a mark at the upper right of each that can be chosen. */
export const partGrid = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
  cell: { width: '33.33%' },
  part: { alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 10 },
  title: { fontSize: 14, textAlign: 'center' },
  mark: { position: 'absolute', top: 2, left: '60%' },
});
