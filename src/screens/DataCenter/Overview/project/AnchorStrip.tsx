/*
 * Draws the strip of card names and marks one of them. The mark moves in two ways: a tap asks the
 * page to jump and marks the name at once if the page could, while the page reports its scrolling
 * through the handle and the mark follows after a short pause. Both share the last index and one
 * timer, so the newer of the two wins.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { STRIP_HEIGHT } from './anchors';

export interface AnchorStripHandle {
  /** Told which card the page shows as it scrolls. */
  follow: (index: number) => void;
}

interface AnchorStripProps {
  labels: readonly string[];
  /** Goes to a card, unless that has no place yet. */
  onJump: (index: number) => boolean;
  ref: Ref<AnchorStripHandle>;
}

/** The names of the cards, one of which is the card that is shown. */
export function AnchorStrip({ labels, onJump, ref }: AnchorStripProps) {
  const [selected, setSelected] = useState(0);
  // The latest index told, which may run ahead of the marked one while the timer waits. As a ref
  // it changes without a render.
  const last = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const strip = useRef<ScrollView>(null);

  // Dropping the timer keeps an earlier report from moving the mark away again after a tap.
  const select = (index: number) => {
    last.current = index;
    clearTimeout(timer.current);
    setSelected(index);
  };
  const follow = (index: number) => {
    // A repeated index leaves the running timer alone; otherwise steady scrolling within one card
    // would put the mark off again and again.
    if (index === last.current) return;
    last.current = index;
    clearTimeout(timer.current);
    // Cards that only pass by don't make the strip jump.
    timer.current = setTimeout(() => {
      // If 1, 2 and 3 are reported within 30 ms of each other, only 3 is marked and the strip
      // moves to 270.
      setSelected(index);
      strip.current?.scrollTo({ x: 90 * index });
    }, 30);
  };
  useImperativeHandle(ref, () => ({ follow }));
  // A timer that outlives the strip would still set its state.
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      accessibilityRole="tablist"
    >
      {labels.map((label, i) => (
        <TouchableOpacity
          key={label}
          style={styles.tab}
          onPress={() => onJump(i) && select(i)}
          accessibilityRole="tab"
          accessibilityState={{ selected: i === selected }}
          accessibilityLabel={`跳到${label}`}
        >
          <Text style={[styles.label, i === selected && styles.bold]}>{label}</Text>
          <View style={[styles.bar, i === selected && styles.selectedBar]} />
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT, borderBottomWidth: 1, borderBottomColor: dividerColor, backgroundColor: whiteColor },
  tab: { alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 10 },
  label: { fontSize: 18 },
  bold: { fontWeight: 'bold' },
  bar: { width: 20, height: 5, borderRadius: 3 },
  selectedBar: { backgroundColor: primaryColor },
});
