import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { DialogFooter } from './DialogFooter';
import { DialogLayer } from './DialogLayer';

export interface PlainConfirmDialogProps {
  visible?: boolean;
  title?: string;
  content?: string;
  leftText?: string;
  rightText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  onLeftClick?: () => void;
  onRightClick?: () => void;
  /** Asks to close; the caller turns `visible` off, here as in every other handler. */
  onClose?: () => void;
}

/** A smaller question, which can lie over a form whose keyboard is open. */
export const PlainConfirmDialog = ({
  visible,
  title = '温馨提示',
  content,
  leftText = '取消',
  rightText = '确认',
  leftTextStyle = { color: '#2F344C' },
  rightTextStyle = { color: '#E80000' },
  onLeftClick,
  onRightClick,
  onClose,
}: PlainConfirmDialogProps) => (
  <DialogLayer visible={visible} avoidKeyboard onPressBackdrop={onClose} onRequestClose={onClose}>
    <View style={styles.card} accessibilityRole="alert">
      <Text style={styles.title}>{title}</Text>
      {content ? <Text style={styles.content}>{content}</Text> : null}
      <DialogFooter
        height={55}
        textStyle={styles.buttonText}
        buttons={[
          { text: leftText, textStyle: leftTextStyle, onPress: onLeftClick },
          { text: rightText, textStyle: rightTextStyle, onPress: onRightClick },
        ]}
      />
    </View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  card: { width: '80%', backgroundColor: whiteColor, borderRadius: 8 },
  title: {
    marginVertical: 15,
    marginHorizontal: 16,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '500',
    color: '#111111',
    textAlign: 'center',
  },
  content: {
    marginVertical: 12,
    marginHorizontal: 16,
    fontSize: 14,
    lineHeight: 22,
    color: '#444444',
    textAlign: 'center',
  },
  buttonText: { fontSize: 16, fontWeight: '500' },
});
