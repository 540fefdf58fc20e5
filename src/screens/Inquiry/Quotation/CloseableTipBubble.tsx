import X from 'lucide-react-native/icons/x';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface CloseableTipBubbleProps {
  text: string;
  closeCallback: () => void;
  /** The space at whose bottom right it stands. */
  style?: StyleProp<ViewStyle>;
}

export const CloseableTipBubble = ({ text, closeCallback, style }: CloseableTipBubbleProps) => (
  <View style={[styles.place, style]}>
    <Row style={styles.box}>
      <Text style={styles.text}>{text}</Text>
      <TouchableOpacity onPress={closeCallback} hitSlop={13} accessibilityRole="button" accessibilityLabel="关闭提示">
        <X size={18} color={whiteColor} />
      </TouchableOpacity>
    </Row>
    <View style={styles.pointer} />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  box: {
    height: 48,
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderRadius: 8,
    backgroundColor: normalColor,
  },
  text: { fontSize: 14, fontWeight: 'bold', color: whiteColor, opacity: 0.8 },
  pointer: {
    marginRight: 40,
    borderTopWidth: 7,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderColor: 'transparent',
    borderTopColor: normalColor,
  },
});
