import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';

interface ButtonListBarProps {
  buttonList: readonly { buttonName: string; onPress?: () => void }[];
  style?: StyleProp<ViewStyle>;
  /** Of each button. */
  itemStyle?: StyleProp<ViewStyle>;
}

/** Under a list, what can be added to it. */
export const ButtonListBar = ({ buttonList, style, itemStyle }: ButtonListBarProps) => (
  <Row style={[styles.bar, style]}>
    {buttonList.map(({ buttonName, onPress }) => (
      <TouchableOpacity
        key={buttonName}
        style={[styles.button, itemStyle]}
        onPress={() => onPress?.()}
        accessibilityRole="button"
      >
        <Text style={styles.text}>{`+${buttonName}`}</Text>
      </TouchableOpacity>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  bar: { justifyContent: 'space-evenly', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e5e5e5' },
  button: { flexShrink: 1, paddingVertical: 14 },
  text: { fontSize: fontSizes.title, fontWeight: '500', color: primaryColor, textAlign: 'center' },
});
