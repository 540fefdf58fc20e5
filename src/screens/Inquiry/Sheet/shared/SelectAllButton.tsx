import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

interface SelectAllButtonProps {
  value?: string;
  isSelect?: boolean;
  /** Without it a press goes to whatever the button lies in. */
  onPress?: () => void;
}

/** A small button in the heading of a supplier's column. */
export function SelectAllButton({ value = '全选', isSelect = false, onPress }: SelectAllButtonProps) {
  const look = (
    <View style={[styles.button, isSelect && styles.filled]}>
      <Text style={[styles.text, isSelect && styles.white]}>{value}</Text>
    </View>
  );
  if (!onPress) return look;
  return (
    <TouchableOpacity
      onPress={() => onPress()}
      hitSlop={touchMargin}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelect }}
    >
      {look}
    </TouchableOpacity>
  );
}

const touchMargin = { top: 16, bottom: 6, left: 6, right: 6 };

const styles = StyleSheet.create({
  button: {
    width: 53,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
    borderColor: primaryColor,
    backgroundColor: whiteColor,
  },
  filled: { backgroundColor: primaryColor },
  text: { fontSize: fontSizes.small, color: primaryColor },
  white: { color: whiteColor },
});
