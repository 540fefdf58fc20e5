import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import { newBackgroundColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { identityOf, isSame, withOrders } from './problemRules';
import { SynchProblemItem } from './SynchProblemItem';

/** Takes orders that were raised on the day over into its diary. */
export default function SynchProblemList({ route: { key, params } }: ScreenProps<'SynchProblemList'>) {
  const { synchroData, initSelectList, callBack } = params;
  const [ticked, setTicked] = useState(() =>
    synchroData.filter((order) => initSelectList.some((problem) => isSame(problem, order))),
  );
  const toggle = (order: (typeof ticked)[0]) =>
    setTicked((before) => (before.includes(order) ? before.filter((one) => one !== order) : [...before, order]));
  const isAll = ticked.length === synchroData.length;
  const confirm = () => {
    callBack(withOrders(initSelectList, synchroData, ticked));
    closeScreen(key);
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        <RoundedCard>
          <Text style={styles.hint}>以下为当前项目今日已分享至工地圈的问题，请选择需要同步的内容：</Text>
          {synchroData.map((order, index) => (
            <SynchProblemItem
              key={identityOf(order)}
              data={order}
              isSelected={ticked.includes(order)}
              lastItem={index === synchroData.length - 1}
              onItemCheck={() => toggle(order)}
            />
          ))}
        </RoundedCard>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <View style={styles.chosen}>
          <CheckBox
            checked={isAll}
            indeterminate={ticked.length > 0 && !isAll}
            onPress={() => setTicked(ticked.length ? [] : [...synchroData])}
          >
            全选
          </CheckBox>
          <Text style={styles.count}>已选择 {ticked.length} 条</Text>
        </View>
        <Button primary rounded onPress={confirm}>
          确定同步
        </Button>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  list: { padding: spaces.edge },
  hint: { padding: spaces.edge, fontSize: fontSizes.note, lineHeight: 20, color: noteColor },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces.edge,
    backgroundColor: whiteColor,
  },
  chosen: { gap: spaces.xs },
  count: { fontSize: fontSizes.note, color: noteColor },
});
