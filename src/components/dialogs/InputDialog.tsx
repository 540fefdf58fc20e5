import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { unlessExpected } from '~/utils/ApiClient';
import { Cancelled } from '~/utils/feedback';
import { AppTextInput } from '../controls/AppTextInput';
import { useFollowing } from '../hooks/useFollowing';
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
  /** The text stands there again after a promise that fails, such as when the service refuses it. */
  onConfirm?: (text: string) => unknown;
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

/** Asks for a short text; keep it mounted and call `show` of its reference. What was typed is dropped by 取消 alone. */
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
  // Above the modal, whose content begins anew whenever it shows.
  const [typed, setTyped] = useFollowing([startText, dataKey], (): string | undefined => undefined);
  const text = typed ?? startText;
  const pending = useRef<Pending>(undefined);
  // A second tap comes before the dialog has gone.
  const isAnswered = useRef(false);

  useImperativeHandle(ref, () => ({
    show() {
      isAnswered.current = false;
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
  const confirm = async () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setVisible(false);
    takePending()?.resolve(text);
    await onConfirm?.(text);
    setTyped((now) => (now === text ? undefined : now));
  };
  const close = () => {
    takePending()?.reject(new Cancelled());
    const isClosing = onCancel?.() !== false;
    if (isClosing) setVisible(false);
    return isClosing;
  };
  const cancel = () => {
    if (close()) setTyped(undefined);
  };

  return (
    <DialogLayer
      visible={visible}
      animationType="fade"
      avoidKeyboard
      onPressBackdrop={() => setVisible(false)}
      onRequestClose={close}
    >
      <Card
        key={dataKey}
        {...look}
        text={text}
        isTyped={typed !== undefined}
        onChangeText={setTyped}
        onConfirm={() => void confirm().catch(unlessExpected)}
        onCancel={cancel}
      />
    </DialogLayer>
  );
}

export interface InputCardProps
  extends Pick<InputDialogProps, 'title' | 'placeholder' | 'buttonOk' | 'buttonCancel' | 'maxLength'> {
  text: string;
  /** Whether the text is the person's, and not what the input starts with. */
  isTyped: boolean;
  onChangeText: (text: string) => void;
  onConfirm: () => void;
  onCancel: () => void;
}

function InputCard({
  title,
  placeholder = '请输入驳回内容',
  buttonOk = '确定',
  buttonCancel = '取消',
  maxLength,
  text,
  isTyped,
  onChangeText,
  onConfirm,
  onCancel,
}: InputCardProps) {
  return (
    <View style={styles.card}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.body}>
        <AppTextInput
          multiline
          autoFocus
          selectTextOnFocus={!isTyped}
          value={text}
          onChangeText={onChangeText}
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
          { text: buttonOk, textStyle: styles.ok, onPress: onConfirm },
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
