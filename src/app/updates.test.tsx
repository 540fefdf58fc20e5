// biome-ignore lint/style/noRestrictedImports: asked only for what is being typed
import { AppState, TextInput } from 'react-native';
import { Text } from '~/components/text/Text';
import { awaitHost } from '~/native/host';
import { closeScreen, openRoute } from '~/navigation/navigate';
import { HotUpdater } from '~/preview/web/hotUpdater';
import { settings } from '~/settings';
import { act, openModule } from '~/test/openModule';
import { traffic } from '~/utils/traffic';
import { startUpdates } from './updates';

const Form = () => <Text>表单</Text>;
const go = (step: () => unknown) => act(async () => void step());

let comeBack: () => Promise<void>;
const updateBundle = jest.fn();

beforeAll(() => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.replaceProperty(settings, 'updateUrl', 'https://updates.vorrim.example');
  startUpdates();
  const [, listener] = listen.mock.lastCall ?? [];
  comeBack = () => go(() => listener?.('active'));
});

const offer = (found: object) =>
  jest.spyOn(HotUpdater, 'checkForUpdate').mockResolvedValue({ ...found, updateBundle } as never);

test.each([
  ['signed', { fileHash: 'sig:a' }, 1],
  ['unsigned', { fileHash: 'a1' }, 0],
  ['signed, with a signed manifest', { fileHash: 'sig:a', manifestUrl: 'https://m', manifestFileHash: 'sig:b' }, 1],
  ['signed, with an unsigned manifest', { fileHash: 'sig:a', manifestUrl: 'https://m', manifestFileHash: 'b2' }, 0],
])('code that is %s is installed %#', async (_, found, times) => {
  updateBundle.mockReset().mockResolvedValue(false);
  offer({ status: 'UPDATE', fileUrl: 'https://f', ...found });
  await comeBack();
  expect(updateBundle).toHaveBeenCalledTimes(times);
});

test('downloaded code, also the shipped one, starts only while nothing is typed or sent', async () => {
  const reload = jest.spyOn(HotUpdater, 'reload').mockResolvedValue();
  updateBundle.mockResolvedValue(true);
  offer({ status: 'ROLLBACK', fileUrl: null, fileHash: null });
  await openModule('PersonalProject', undefined, { routes: { Form: { screen: Form } } });
  await comeBack();

  await go(() => openRoute('Form'));
  await comeBack();
  // A notice can open a workspace above a form.
  await go(() => openRoute('MainTab'));
  await comeBack();
  await go(() => closeScreen(null));
  await go(() => closeScreen(null));

  for (const wait of [awaitHost, traffic.count]) {
    let end = () => {};
    wait(new Promise<void>((resolve) => (end = resolve)));
    await comeBack();
    await go(end);
  }
  const typing = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  await comeBack();
  typing.mockRestore();
  expect(reload).not.toHaveBeenCalled();

  await comeBack();
  expect(reload).toHaveBeenCalledTimes(1);
});
