import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { RectifyGrouping } from '~/services/Safety/rectify';
import { containerBackgroundColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface RectifyGroupSwitchProps {
  initData?: RectifyGrouping;
  callBack: (value: RectifyGrouping) => void;
}

const segments = [
  { value: 'proposer', label: '按检查人' },
  { value: 'rectifier', label: '按整改人' },
] as const;

/** By whom the orders are grouped. */
export const RectifyGroupSwitch = ({ initData = 'proposer', callBack }: RectifyGroupSwitchProps) => (
  <View style={styles.track}>
    {segments.map(({ value, label }) => {
      const isChosen = value === initData;
      return (
        <TouchableOpacity
          key={value}
          style={[styles.segment, isChosen && styles.chosen]}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => callBack(value)}
          accessibilityRole="button"
          accessibilityState={{ selected: isChosen }}
        >
          <Text style={[styles.text, isChosen && styles.chosenText]}>{label}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 2, borderRadius: 6, backgroundColor: containerBackgroundColor },
  segment: { height: 32, justifyContent: 'center', paddingHorizontal: spaces.s, borderRadius: 5 },
  chosen: { backgroundColor: whiteColor },
  text: { fontSize: fontSizes.note, color: grayTextColor },
  chosenText: { fontWeight: 'bold', color: primaryColor },
});
