import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface AddMaterialButtonProps {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const AddMaterialButton = ({ text, onPress, style }: AddMaterialButtonProps) => (
  <TouchableOpacity style={[styles.button, style]} onPress={() => onPress()} hitSlop={6} accessibilityRole="button">
    <CirclePlus size={16} color={primaryColor} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    height: 32,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 16,
    backgroundColor: '#EEF4FF',
  },
  text: { fontSize: fontSizes.note, color: primaryColor },
});
