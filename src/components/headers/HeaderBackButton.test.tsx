import { StatusBar } from 'react-native';
import { push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import { phone } from '~/preview/host';
import { fireEventAsync, openModule, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { FocusStatusBar } from './FocusStatusBar';

const Blue = () => (
  <>
    <FocusStatusBar barStyle="light-content" />
    <Text onPress={() => push('White' as RouteName)}>下一页</Text>
  </>
);
const White = () => <FocusStatusBar barStyle="dark-content" />;

/** The settings that the phone applies: those of the newest element. */
const statusBar = () => screen.UNSAFE_getAllByType(StatusBar).at(-1)?.props;

test('the back arrow leads one screen down with its status bar, and from the first out of the module', async () => {
  await openModule('Blue' as RouteName, {}, { routes: { Blue: { screen: Blue }, White: { screen: White } } });
  await fireEventAsync.press(await screen.findByText('下一页'));
  expect(statusBar()).toMatchObject({ barStyle: 'dark-content', translucent: false });

  await fireEventAsync.press(screen.getByLabelText('返回'));
  expect(statusBar()).toMatchObject({ barStyle: 'light-content' });
  expect(phone.asked).toEqual([]);

  await fireEventAsync.press(screen.getByLabelText('返回'));
  expect(phone.asked).toHaveLength(1);
});
