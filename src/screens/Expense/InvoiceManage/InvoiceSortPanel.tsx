import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

export const sortOrders = [
  { id: 1, title: '更新日期排序' },
  { id: 2, title: '按发票额排序' },
];

interface InvoiceSortPanelProps {
  /** The id of the chosen order. */
  currentSelected: number;
  /** A tap beside the panel confirms the order that was chosen. */
  onConfirm: (id: number) => void;
}

/** The orders of the list, unfolding over it. */
export const InvoiceSortPanel = ({ currentSelected, onConfirm }: InvoiceSortPanelProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Pressable
      style={[StyleSheet.absoluteFill, styles.backdrop]}
      onPress={() => onConfirm(currentSelected)}
      accessibilityLabel="关闭"
    />
    <Animated.View style={[styles.panel, unfolding]}>
      {sortOrders.map(({ id, title }) => (
        <TouchableOpacity
          key={id}
          style={[styles.row, id === currentSelected && styles.chosen]}
          onPress={() => onConfirm(id)}
          accessibilityRole="radio"
          accessibilityState={{ checked: id === currentSelected }}
        >
          <Text style={[styles.title, id === currentSelected && styles.chosenTitle]}>{title}</Text>
        </TouchableOpacity>
      ))}
    </Animated.View>
  </View>
);

const unfolding = { animationName: { from: { height: 0, opacity: 0 } }, animationDuration: 250 } as const;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.2)' },
  panel: { height: 120, justifyContent: 'center', overflow: 'hidden', backgroundColor: whiteColor },
  row: { height: 50, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: '#E7F3FB' },
  title: { fontSize: fontSizes.body },
  chosenTitle: { color: primaryColor },
});
