import Check from 'lucide-react-native/icons/check';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { isIOS } from '~/native/platform';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

/** What was repaired: one of the list, or something typed. */
export default observer(function SelectRepairContent({ route }: ScreenProps<'SelectRepairContent'>) {
  const { callBack, selectedList = '[]' } = route.params;
  const { leasesStore } = useStores();
  const { loading, reload } = useLoaded(() => leasesStore.fetchRepairList());
  const [typed, setTyped] = useState('');
  const chosen: string[] = JSON.parse(selectedList).map(({ repairName }: { repairName: string }) => repairName);

  const choose = (name: string) => {
    if (!name) return;
    if (chosen.includes(name)) return Toast.show('维修项已存在');
    callBack(name);
    closeScreen(route.key);
  };
  const chooseTyped = () => choose(typed.trim());

  return (
    <KeyboardAvoidingView behavior="padding" enabled={isIOS()} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {leasesStore.repairList.map((name) => (
          <TouchableOpacity key={name} style={styles.row} onPress={() => choose(name)} accessibilityRole="button">
            <Text style={[styles.name, chosen.includes(name) && styles.chosen]}>{name}</Text>
            {chosen.includes(name) && <Check size={20} color={grayColor} accessibilityLabel="已选" />}
          </TouchableOpacity>
        ))}
        <RetryLine loading={loading} onRetry={reload} />
        {!loading && <Text style={styles.hint}>没有更多了，自定义添加</Text>}
      </ScrollView>
      <SafeAreaView edges={['bottom']}>
        <Row style={styles.footer}>
          <AppTextInput
            style={styles.input}
            value={typed}
            onChangeText={setTyped}
            placeholder="维修项名称"
            maxLength={20}
            returnKeyLabel="确认"
            returnKeyType="done"
            onSubmitEditing={chooseTyped}
          />
          <Button primary disabled={!typed.trim()} onPress={chooseTyped}>
            确定
          </Button>
        </Row>
      </SafeAreaView>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize + 6,
    marginHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
  chosen: { color: noteColor },
  hint: { paddingVertical: spaces.m, fontSize: fontSizes.note, color: noteColor, textAlign: 'center' },
  footer: {
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  input: {
    flex: 1,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    fontSize: fontSizes.body,
    backgroundColor: '#F6F6F6',
    borderRadius: 4,
  },
});
