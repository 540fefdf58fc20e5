import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface CommentInputProps {
  visible: boolean;
  placeholder?: string;
  onCancel: () => void;
  /** The person has changed the text. */
  onEdit?: (content: string) => void;
  onConfirm: (comment: { content: string }) => unknown;
}

const MAX_LENGTH = 100;

/** Where a comment is written, at the foot of the screen. */
export function CommentInput({ visible, placeholder = '评论...', onCancel, onEdit, onConfirm }: CommentInputProps) {
  const [content, setContent] = useState('');
  const [isRunning, run] = useRunning();
  const write = (text: string) => {
    setContent(text);
    onEdit?.(text);
  };
  const send = () =>
    run(async () => {
      await onConfirm({ content });
      setContent('');
    });
  return (
    <SheetPopWindow isVisible={visible} avoidKeyboard notSetOnDismiss dismissCallBack={onCancel}>
      <View style={styles.bar}>
        <View style={styles.box}>
          <AppTextInput
            autoFocus
            multiline
            maxLength={MAX_LENGTH}
            value={content}
            onChangeText={write}
            placeholder={placeholder}
            accessibilityLabel="评论"
            style={styles.input}
          />
          <Text style={styles.count}>{`${content.length}/${MAX_LENGTH}`}</Text>
        </View>
        <Button disabled={!content.trim() || isRunning} onPress={send}>
          发送
        </Button>
      </View>
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: spaces.s, padding: spaces.edge },
  box: { flex: 1, padding: spaces.s, borderRadius: 6, backgroundColor: '#F6F7F9' },
  input: { height: 4 * 20, lineHeight: 20, textAlignVertical: 'top' },
  count: { fontSize: fontSizes.small, color: noteColor, textAlign: 'right' },
});
