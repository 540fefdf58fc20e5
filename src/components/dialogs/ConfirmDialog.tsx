import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { CheckBox } from '../controls/CheckBox';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { DialogFooter } from './DialogFooter';
import { DialogLayer } from './DialogLayer';
import type { PlainConfirmDialogProps } from './PlainConfirmDialog';

export interface ConfirmDialogProps extends Omit<PlainConfirmDialogProps, 'onRightClick'> {
  /** Gets whether the check box is ticked. */
  onRightClick?: (ticked: boolean) => void;
  /** One button with this text in place of the two. */
  onlyText?: string;
  onlyTextStyle?: StyleProp<TextStyle>;
  onOnlyClick?: () => void;
  /** The text of a check box, such as "不再询问". */
  checkContent?: string;
  /** Whether a tap beside the dialog asks to close it. */
  checkBackgroundAway?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
}

/** Asks before something is done. */
export function ConfirmDialog({
  visible,
  title = '温馨提示',
  content,
  leftText = '取消',
  rightText = '确认',
  leftTextStyle = { color: '#2F344C' },
  rightTextStyle = { color: '#E80000' },
  onLeftClick,
  onRightClick,
  onlyText,
  onlyTextStyle = { color: '#3A79EF' },
  onOnlyClick,
  checkContent,
  checkBackgroundAway = true,
  onClose,
  titleStyle,
  headerStyle,
  contentStyle,
}: ConfirmDialogProps) {
  const [ticked, setTicked] = useState(false);
  return (
    <DialogLayer
      visible={visible}
      onPressBackdrop={checkBackgroundAway ? onClose : undefined}
      onRequestClose={onClose}
      onDismiss={onClose}
      style={styles.layer}
    >
      <View style={styles.card} accessibilityRole="alert">
        <ScrollView style={styles.body} bounces={false}>
          <View style={[styles.header, checkContent ? styles.headerAboveCheck : undefined, headerStyle]}>
            <Text style={[styles.title, titleStyle]}>{title}</Text>
          </View>
          {content ? <Text style={[styles.content, contentStyle]}>{content}</Text> : null}
          {checkContent ? (
            <Row style={styles.check}>
              <CheckBox checked={ticked} onPress={setTicked}>
                <Text style={styles.checkText}>{checkContent}</Text>
              </CheckBox>
            </Row>
          ) : null}
        </ScrollView>
        <DialogFooter
          style={styles.footer}
          textStyle={styles.buttonText}
          buttons={
            onlyText
              ? [{ text: onlyText, textStyle: onlyTextStyle, onPress: onOnlyClick }]
              : [
                  { text: leftText, textStyle: leftTextStyle, onPress: onLeftClick },
                  { text: rightText, textStyle: rightTextStyle, onPress: () => onRightClick?.(ticked) },
                ]
          }
        />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  layer: { paddingHorizontal: 27, paddingVertical: 40 },
  card: { width: '100%', maxHeight: '100%', backgroundColor: whiteColor, borderRadius: 6, overflow: 'hidden' },
  body: { flexGrow: 0, flexShrink: 1 },
  header: { paddingTop: 32, paddingBottom: 10, paddingHorizontal: 22 },
  headerAboveCheck: { paddingBottom: 17 },
  title: { fontSize: 20, lineHeight: 24, fontWeight: 'bold', color: '#111111', textAlign: 'center' },
  content: { marginHorizontal: 24, fontSize: 17, lineHeight: 22, color: '#333333', textAlign: 'center' },
  check: { marginBottom: 32, marginHorizontal: 24, justifyContent: 'center' },
  checkText: { flexShrink: 1, marginLeft: 5, fontSize: 15, color: '#333333FF' },
  footer: { marginTop: 17 },
  buttonText: { fontSize: 17, fontWeight: 'bold' },
});
