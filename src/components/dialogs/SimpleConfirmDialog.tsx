import { StyleSheet, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { DialogFooter } from './DialogFooter';
import { DialogLayer } from './DialogLayer';
import type { PlainConfirmDialogProps } from './PlainConfirmDialog';

/** A question without a title. */
export const SimpleConfirmDialog = ({
  visible,
  content = '提示内容？',
  leftText = '取消',
  rightText = '确认',
  leftTextStyle,
  rightTextStyle,
  onLeftClick,
  onRightClick,
  onClose,
}: Omit<PlainConfirmDialogProps, 'title'>) => (
  <DialogLayer
    visible={visible}
    animationType="fade"
    onPressBackdrop={onClose}
    onRequestClose={onClose}
    onDismiss={onClose}
  >
    <View style={styles.card} accessibilityRole="alert">
      <Text style={[styles.bold, styles.content]}>{content}</Text>
      <DialogFooter
        height={50}
        line={line}
        textStyle={styles.bold}
        buttons={[
          { text: leftText, textStyle: [styles.left, leftTextStyle], onPress: onLeftClick },
          { text: rightText, textStyle: [styles.right, rightTextStyle], onPress: onRightClick },
        ]}
      />
    </View>
  </DialogLayer>
);

const line = { color: '#E8F0FC', width: 1 };

const styles = StyleSheet.create({
  card: { width: 284, backgroundColor: whiteColor, borderRadius: 6 },
  bold: { fontSize: 17, fontWeight: 'bold', textAlign: 'center' },
  content: { marginTop: 38, marginBottom: 12, marginHorizontal: 16, color: '#121212' },
  left: { color: '#3A79EF' },
  right: { color: '#000000' },
});
