import { ResultPage } from '~/components/states/ResultPage';
import { isIOS } from '~/native/platform';
import { closeScreen, isFirstScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

/** Takes the form's place when its last photo has been saved. */
export default function InvoiceAddSuccess({ navigation, route }: ScreenProps<'InvoiceAddSuccess'>) {
  const leave = () =>
    isFirstScreen(navigation) && !isIOS() ? replaceScreen(route.key, 'InvoiceManage') : closeScreen(route.key);
  return <ResultPage title="添加" cancelText="继续添加" onCancel={leave} okText="返回" onOk={leave} />;
}
