import { StyleSheet, View } from 'react-native';
import { dividerColor, normalColor } from '~/theme/colors';
import { alignWheels, type WheelData } from '~/utils/wheel';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';
import { Wheel } from './Wheel';

interface WheelColumnsProps {
  data: WheelData;
  /** The option that each column stands at, by its value. */
  value: readonly string[];
  onChange: (value: string[]) => void;
  /** Shows the first columns only; the others keep their place. */
  cols?: number;
  /** Longer labels are cut. */
  maxLength?: number;
  height?: number;
}

const rowHeight = 40;

/** In the middle: at its end a label may have an amount, which without its last digits is another. */
const shorten = (label: string, most: number) =>
  label.length > most ? `${label.slice(0, Math.ceil(most / 3))}…${label.slice(-Math.floor((2 * most) / 3))}` : label;

/** Turning columns side by side. A row can also be tapped. */
export function WheelColumns({ data, value, onChange, cols, maxLength = 20, height = 180 }: WheelColumnsProps) {
  const { columns, picked } = alignWheels(data, value);
  // A column is drawn again only when its own options change, so its rows look up what a turn means now.
  const turn = useStable((to: string, column: number) => {
    const turned = picked.map((now, i) => (i === column ? to : now));
    onChange(alignWheels(data, turned).picked);
  });

  return (
    <View style={[styles.wheels, { height }]}>
      {columns.slice(0, cols).map((column, i) => (
        <Wheel
          key={i}
          options={column}
          value={picked[i]}
          rowHeight={rowHeight}
          height={height}
          onTurn={(to) => turn(to, i)}
          renderRow={({ label, value: to }) => (
            <Text key={to} numberOfLines={1} ellipsizeMode="middle" style={styles.row} onPress={() => turn(to, i)}>
              {shorten(label, maxLength)}
            </Text>
          )}
        />
      ))}
      <View style={styles.veil} pointerEvents="none">
        <View style={styles.away} />
        <View style={styles.picked} />
        <View style={styles.away} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { width: '100%', flexDirection: 'row', overflow: 'hidden' },
  row: { height: rowHeight, lineHeight: rowHeight, fontSize: 18, color: normalColor, textAlign: 'center' },
  veil: StyleSheet.absoluteFill,
  away: { flex: 1, backgroundColor: 'rgba(255,255,255,0.65)' },
  picked: { height: rowHeight, borderTopWidth: 1, borderBottomWidth: 1, borderColor: dividerColor },
});
