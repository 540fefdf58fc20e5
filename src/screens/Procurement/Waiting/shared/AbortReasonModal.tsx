import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { DialogFooter } from '~/components/dialogs/DialogFooter';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, dangerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface AbortReasonModalProps {
  visible: boolean;
  title?: string;
  subtitle?: string;
  placeholder?: string;
  onSureText?: string;
  onCloseText?: string;
  /** Gets no text when none was typed. */
  onSure: (text?: string) => void;
  onClose: () => void;
}

/** Asks why something is given up. What was typed is still there when it opens again. */
export function AbortReasonModal({
  visible,
  title = '终止说明',
  subtitle,
  placeholder = '请输入(非必填)',
  onSureText = '取消采购',
  onCloseText = '取消',
  onSure,
  onClose,
}: AbortReasonModalProps) {
  const [text, setText] = useState('');
  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      avoidKeyboard
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      onDismiss={onClose}
    >
      <View style={styles.card}>
        <Text bold style={styles.title}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
        <AppTextInput multiline value={text} onChangeText={setText} placeholder={placeholder} style={styles.input} />
        <DialogFooter
          height={48}
          buttons={[
            { text: onCloseText, onPress: onClose },
            { text: onSureText, textStyle: styles.sure, onPress: () => onSure(text || undefined) },
          ]}
        />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, paddingTop: spaces.m, borderRadius: 12, backgroundColor: whiteColor },
  title: { fontSize: fontSizes.title, textAlign: 'center' },
  subtitle: { marginTop: spaces.xs, paddingHorizontal: spaces.m, color: grayTextColor, textAlign: 'center' },
  input: {
    height: 96,
    margin: spaces.m,
    padding: spaces.s,
    borderRadius: 4,
    fontSize: fontSizes.body,
    textAlignVertical: 'top',
    backgroundColor: containerBackgroundColor,
  },
  sure: { color: dangerColor },
});
