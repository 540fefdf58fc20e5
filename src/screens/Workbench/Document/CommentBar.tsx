import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, newBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Keeps what was typed until the service has taken it. */
export function CommentBar({ onSend }: { onSend: (message: string) => Promise<void> }) {
  const [text, setText] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [, run] = useRunning();
  const isUnsent = () => Boolean(text.trim());
  useLeaveGuard(() => isUnsent() && confirmLoss('评论还没有发送，离开后将丢失，确定返回吗?'), {
    mayHoldWork: isUnsent,
  });
  const close = () => setOpen(false);
  const send = () => {
    close();
    if (isUnsent()) run(() => onSend(text).then(() => setText((now) => (now === text ? '' : now))));
  };
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      <TouchableOpacity style={styles.field} onPress={() => setOpen(true)} accessibilityRole="button">
        <Text style={styles.text} numberOfLines={1}>
          {text || '请输入评论…'}
        </Text>
      </TouchableOpacity>
      <SheetPopWindow isVisible={isOpen} avoidKeyboard dismissCallBack={close}>
        <AppTextInput
          autoFocus
          style={styles.field}
          placeholder="请输入评论…"
          returnKeyType="done"
          value={text}
          onChangeText={setText}
          onSubmitEditing={send}
        />
      </SheetPopWindow>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, color: grayTextColor },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  field: {
    height: 44,
    justifyContent: 'center',
    margin: spaces.edge,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: newBackgroundColor,
  },
});
