import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Text } from '~/components/text/Text';
import { grayColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface WatermarkTextSheetProps {
  visible: boolean;
  label: string;
  value?: string | null;
  placeholder?: string;
  onCancel: () => void;
  onSubmit: (text: string) => void;
}

/** Where a line of the watermark is typed. */
export function WatermarkTextSheet({
  visible,
  label,
  value,
  placeholder,
  onCancel,
  onSubmit,
}: WatermarkTextSheetProps) {
  const [text, setText] = useFollowing(value ?? '');
  return (
    <SheetPopWindow isVisible={visible} avoidKeyboard notSetOnDismiss dismissCallBack={onCancel}>
      <Text style={styles.label}>{label}</Text>
      <AppTextInput
        autoFocus
        multiline
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        placeholderTextColor={grayColor}
        accessibilityLabel={label}
        style={styles.input}
      />
      <TwoButtonBar rightText="完成" onLeft={onCancel} onRight={() => onSubmit(text)} />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  label: { padding: spaces.m, paddingBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  input: {
    height: 5 * 22 + 2 * spaces.s,
    margin: spaces.m,
    marginTop: 0,
    padding: spaces.s,
    borderRadius: 6,
    backgroundColor: '#F6F7F9',
    lineHeight: 22,
    textAlignVertical: 'top',
  },
});
