import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Text } from '~/components/text/Text';
import { backTo, closeScreen, navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfRoute, selectionRouteOf, stockDirections } from '~/screens/Stock/shared/kinds';
import { noteColor, primaryColor, statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { StockResultRoute } from './routes';
import { choicesBelow, screensBelow } from './screensBelow';

/** A document is booked; offers the ways on. */
export default function StockResultPage({ navigation, route: { key, name, params } }: ScreenProps<StockResultRoute>) {
  const kind = kindOfRoute(name);
  const { word, records, detail } = kind.way;
  const { id } = params;
  const wasEdit = params.edit === 0;
  const isIn = kind.way === stockDirections.in;

  const below = () => screensBelow(navigation, key);
  const choices = () => choicesBelow(navigation, key, kind);
  const leave = () => {
    if (wasEdit) return backTo(records) || replaceScreen(key, records);
    const chosen = choices();
    const [start, under] = below().slice(chosen.length);
    const closesStart = (isIn || !chosen.length) && under && start.name !== records;
    closeScreen(key, (closesStart ? start : chosen.at(-1))?.key);
  };
  const showDetail = () => {
    if (!id) return navigate(records);
    // An edit began on the detail, and a second one would outlive a delete.
    if (wasEdit && below()[0]?.name === detail) closeScreen(key);
    else replaceScreen(key, detail, { id });
  };
  const goOn = () => {
    const [search, selection] = choices();
    if (search) closeScreen(key, selection && search.key);
    else replaceScreen(key, selectionRouteOf(kind), {});
  };
  const done = { text: '知道了', onPress: leave };
  const view = { text: '查看详情', onPress: showDetail };
  const more = { text: '继续入库', onPress: goOn };
  const buttons = isIn && kind.name !== 'DirectIn' ? [more, view, done] : [done, view];

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <CircleCheck size={60} color={whiteColor} fill={primaryColor} />
      <Text style={styles.title}>{`${word}成功`}</Text>
      <Text style={styles.info}>{`材料已${word}，系统将自动生成${word}单,可在${word}管理页面查看详情`}</Text>
      {buttons.map(({ text, onPress }, index) => (
        <Button key={text} rounded bordered={index > 0} onPress={onPress} style={styles.button}>
          {text}
        </Button>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.m,
    padding: 40,
    backgroundColor: whiteColor,
  },
  title: { fontSize: 20, fontWeight: 'bold' },
  info: { marginBottom: spaces.l, fontSize: fontSizes.body, color: noteColor, textAlign: 'center' },
  button: { alignSelf: 'center', width: 220 },
});
