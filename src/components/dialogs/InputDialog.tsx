import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { Cancelled } from '~/utils/feedback';
import { AppTextInput } from '../controls/AppTextInput';
import { Text } from '../text/Text';
import { DialogFooter } from './DialogFooter';
import { DialogLayer } from './DialogLayer';

export interface InputDialogRef {
  /** Completes with the confirmed text and fails with `Cancelled`; a tap beside the dialog leaves it open. */
  show(): Promise<string>;
}

export interface InputDialogProps {
  ref?: Ref<InputDialogRef>;
  title?: string;
  placeholder?: string;
  buttonOk?: string;
  buttonCancel?: string;
  /** What the input starts with; an empty one leaves the last in place. */
  defaultValue?: string;
  maxLength?: number;
  /** A new one gives a fresh input, so that one dialog can serve several purposes. */
  dataKey?: string | number;
  onConfirm?: (text: string) => void;
  /** Answering false keeps the dialog open. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most handlers answer nothing
  onCancel?: () => boolean | void;
  /** Another look of the dialog. */
  Card?: ComponentType<InputCardProps>;
}

interface Pending {
  resolve(text: string): void;
  reject(reason: Cancelled): void;
}

/** Asks for a short text; keep it mounted and call `show` of its reference. */
export function InputDialog({
  ref,
  defaultValue,
  dataKey,
  onConfirm,
  onCancel,
  Card = InputCard,
  ...look
}: InputDialogProps) {
  const [visible, setVisible] = useState(false);
  const [startText, setStartText] = useState(defaultValue ?? '');
  if (defaultValue && defaultValue !== startText) setStartText(defaultValue);
  const pending = useRef<Pending>(undefined);

  useImperativeHandle(ref, () => ({
    show() {
      setVisible(true);
      const result = new Promise<string>((resolve, reject) => {
        pending.current = { resolve, reject };
      });
      // A caller that only uses the handlers leaves the result alone.
      result.catch(() => {});
      return result;
    },
  }));

  const takePending = () => {
    const taken = pending.current;
    pending.current = undefined;
    return taken;
  };
  const confirm = (text: string) => {
    setVisible(false);
    takePending()?.resolve(text);
    onConfirm?.(text);
  };
  const cancel = () => {
    takePending()?.reject(new Cancelled());
    if (onCancel?.() !== false) setVisible(false);
  };

  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      avoidKeyboard
      onPressBackdrop={() => setVisible(false)}
      onRequestClose={cancel}
    >
      <Card key={dataKey} {...look} startText={startText} onConfirm={confirm} onCancel={cancel} />
    </DialogLayer>
  );
}

export interface InputCardProps
  extends Pick<InputDialogProps, 'title' | 'placeholder' | 'buttonOk' | 'buttonCancel' | 'maxLength'> {
  startText: string;
  onConfirm: (text: string) => void;
  onCancel: () => void;
}

function InputCard({
  title,
  placeholder = '请输入驳回内容',
  buttonOk = '确定',
  buttonCancel = '取消',
  maxLength,
  startText,
  onConfirm,
  onCancel,
}: InputCardProps) {
  const [text, setText] = useState(startText);
  return (
    <View style={styles.card}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.body}>
        <AppTextInput
          multiline
          autoFocus
          selectTextOnFocus
          value={text}
          onChangeText={setText}
          maxLength={maxLength}
          placeholder={placeholder}
          style={styles.input}
        />
      </View>
      <DialogFooter
        height={48}
        line={line}
        textStyle={styles.buttonText}
        buttons={[
          { text: buttonCancel, onPress: onCancel },
          { text: buttonOk, textStyle: styles.ok, onPress: () => onConfirm(text) },
        ]}
      />
    </View>
  );
}

const line = { color: dividerColor, width: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  card: { width: '72%', backgroundColor: whiteColor, borderRadius: 3 },
  title: { marginTop: 16, marginHorizontal: 16, fontSize: 16 },
  body: { height: 100, paddingHorizontal: 16, justifyContent: 'center' },
  input: { height: 85, textAlignVertical: 'top', color: normalColor },
  buttonText: { fontSize: 16 },
  ok: { color: primaryColor },
});
