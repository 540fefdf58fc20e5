import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface StockCardProps {
  icon: ComponentType<{ size?: number; color?: string }>;
  title?: string | null;
  notes: readonly string[];
  onPress: () => void;
}

/** A warehouse, or a way of booking. */
export const StockCard = ({ icon: Icon, title, notes, onPress }: StockCardProps) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <Icon size={32} color={primaryColor} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title || '-'}</Text>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    marginTop: spaces.edge,
    marginHorizontal: spaces.edge,
    padding: spaces.m,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
