/*
 * Draws a white card with a heading, an optional date and a row of figures that share the width
 * equally. The card hands each entry of its list to a cell, which puts the number above its label.
 * The label doubles as the React key, so labels within one card must differ.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';

interface Figure {
  label: string;
  /**
   * Null and undefined are both shown as 0, so a card can be drawn before its numbers have
   * arrived.
   */
  value?: number | null;
  /** Leads to what is counted. */
  onPress?: () => void;
}

/** A title above a few figures. */
export const FigureCard = ({ title, date, list }: { title: string; date?: string; list: readonly Figure[] }) => (
  <View style={styles.card}>
    <Row style={styles.heading}>
      <Text style={styles.title}>{title}</Text>
      {date && <Text style={styles.date}>{date}</Text>}
    </Row>
    <Row>
      {list.map((figure) => (
        <FigureCell key={figure.label} {...figure} />
      ))}
    </Row>
  </View>
);

/**
 * One prop decides three things: without a handler the cell is disabled, has no button role and
 * shows no chevron.
 */
const FigureCell = ({ label, value, onPress }: Figure) => (
  <TouchableOpacity
    style={styles.cell}
    disabled={!onPress}
    onPress={onPress}
    accessibilityRole={onPress ? 'button' : undefined}
  >
    <Row style={styles.figure}>
      <Text style={styles.value}>{value ?? 0}</Text>
      {onPress && <Chevron />}
    </Row>
    <Text style={styles.label}>{label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { gap: spaces.m, padding: spaces.m, backgroundColor: whiteColor },
  heading: { alignItems: 'center', gap: spaces.xs },
  title: { flexShrink: 1, fontSize: 20, fontWeight: 'bold' },
  date: { minWidth: 82, fontSize: fontSizes.note, textAlign: 'center', color: grayTextColor },
  cell: { flex: 1, gap: spaces.xs },
  figure: { alignItems: 'center', gap: 2 },
  value: { fontSize: 24, fontFamily: DINProBoldFont, color: '#FF6F5F' },
  label: { fontSize: fontSizes.small },
});
