import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { DialogFooter } from '~/components/dialogs/DialogFooter';
import { type InputCardProps, InputDialog, type InputDialogProps } from '~/components/dialogs/InputDialog';
import { Text } from '~/components/text/Text';
import { dividerColor, normalColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const NAME_LENGTH = 10;

/** Asks for the name of a project. */
export const NameInputDialog = (props: Omit<InputDialogProps, 'Card' | 'maxLength'>) => (
  <InputDialog {...props} Card={NameCard} />
);

function NameCard({
  title,
  placeholder = '请输入驳回内容',
  buttonOk = '确定',
  buttonCancel = '取消',
  text: name,
  onChangeText,
  onConfirm,
  onCancel,
}: InputCardProps) {
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <AppTextInput
        autoFocus
        value={name}
        onChangeText={onChangeText}
        maxLength={Math.max(NAME_LENGTH, name.length)}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        style={styles.input}
      />
      <DialogFooter
        height={55}
        line={line}
        textStyle={styles.button}
        buttons={[
          { text: buttonCancel, onPress: onCancel },
          { text: buttonOk, textStyle: styles.ok, onPress: onConfirm },
        ]}
      />
    </View>
  );
}

const line = { color: dividerColor, width: 1 };

const styles = StyleSheet.create({
  card: { width: '92%', backgroundColor: whiteColor, borderRadius: 8 },
  title: { marginTop: spaces.l, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  input: {
    height: 48,
    marginVertical: spaces.l,
    marginHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: 4,
    fontSize: fontSizes.title,
    color: normalColor,
    textAlign: 'center',
  },
  button: { fontSize: 17, fontWeight: 'bold', color: normalColor },
  ok: { color: primaryColor },
});
