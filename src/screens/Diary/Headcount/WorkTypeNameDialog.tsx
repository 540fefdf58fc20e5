import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useFollowing } from '~/components/hooks/useFollowing';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface WorkTypeNameDialogProps {
  visible: boolean;
  /** What stands in it at first. */
  name: string;
  errorMsg?: string;
  affirmCallBack: (name: string) => void;
  dismissCallBack: () => void;
}

/** Names a work type. */
export function WorkTypeNameDialog({
  visible,
  name,
  errorMsg,
  affirmCallBack,
  dismissCallBack,
}: WorkTypeNameDialogProps) {
  const [{ text }, setText] = useFollowing({ visible, name }, ({ name: given }) => ({ text: given }));
  return (
    <SheetPopWindow avoidKeyboard isVisible={visible} dismissCallBack={dismissCallBack} appendViewStyles={styles.sheet}>
      <AppTextInput
        autoFocus
        style={styles.input}
        placeholder="请输入工种名称"
        maxLength={50}
        returnKeyType="done"
        value={text}
        onChangeText={(typed) => setText({ text: typed })}
        onSubmitEditing={() => affirmCallBack(text)}
      />
      {errorMsg ? <Text style={styles.error}>{errorMsg}</Text> : null}
      <Button primary rounded large block onPress={() => affirmCallBack(text)}>
        确认
      </Button>
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: spaces.m, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  input: {
    minHeight: touchSize,
    marginBottom: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 6,
  },
  error: { marginBottom: spaces.edge, fontSize: fontSizes.note, color: dangerColor },
});
