import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { InputDialog, type InputDialogRef } from '~/components/dialogs/InputDialog';
import { useRunning } from '~/components/hooks/useRunning';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

/** Ends an application, with a remark if the person has one. */
export function WageRemarkFooter({ onConfirm }: { onConfirm: (remark: string) => unknown }) {
  const dialog = useRef<InputDialogRef>(null);
  const [remark, setRemark] = useState('');
  const [, run] = useRunning();
  const markChanged = useUnsavedWork();
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      {remark ? (
        <Text numberOfLines={1} style={styles.remark}>
          {remark}
        </Text>
      ) : null}
      <TouchableOpacity style={styles.link} onPress={() => void dialog.current?.show()} accessibilityRole="button">
        <Text style={styles.linkText}>修改备注</Text>
      </TouchableOpacity>
      <Button primary onPress={() => void run(() => onConfirm(remark))} style={styles.confirm}>
        确定
      </Button>
      <InputDialog
        // An emptied remark would leave the former one in the dialog.
        key={remark}
        ref={dialog}
        title="备注信息"
        placeholder="请输入备注信息"
        defaultValue={remark}
        onConfirm={(text) => {
          markChanged();
          setRemark(text);
        }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  remark: { flexShrink: 1, marginRight: spaces.s, color: grayTextColor },
  link: { flexGrow: 1, minHeight: touchSize, marginRight: spaces.s, justifyContent: 'center' },
  linkText: { color: primaryColor },
  confirm: { alignSelf: 'center', paddingHorizontal: spaces.l },
});
