/*
 * Draws equally wide segments in an outlined box and reports the position of the one tapped. It
 * keeps no state: the highlight moves when the parent answers onChange with a new index.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';

interface SegmentSwitchProps {
  /**
   * Titles serve as React keys and must differ from each other.
   */
  tabList: readonly { title: string }[];
  index?: number;
  /**
   * Also called when the segment already chosen is tapped.
   */
  onChange: (index: number) => void;
}

export const SegmentSwitch = ({ tabList, index = 0, onChange }: SegmentSwitchProps) => (
  <View style={styles.box} accessibilityRole="tablist">
    {tabList.map(({ title }, i) => (
      <TouchableOpacity
        key={title}
        style={[styles.segment, i === index && styles.chosen]}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => onChange(i)}
        accessibilityRole="tab"
        accessibilityState={{ selected: i === index }}
      >
        <Text style={i === index ? styles.chosenText : styles.text}>{title}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * Hiding the overflow keeps the fill of a chosen segment inside the rounded corners of the box.
 */
const styles = StyleSheet.create({
  box: {
    width: 198,
    height: 32,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 4,
    overflow: 'hidden',
  },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: primaryColor },
  text: { fontSize: 14, fontWeight: 'bold', color: primaryColor },
  chosenText: { fontSize: 14, color: whiteColor },
});
