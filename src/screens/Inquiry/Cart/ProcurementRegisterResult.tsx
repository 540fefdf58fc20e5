import { ResultPage } from '~/components/states/ResultPage';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function ProcurementRegisterResult({
  navigation,
  route: { key, params },
}: ScreenProps<'ProcurementRegisterResult'>) {
  return (
    <ResultPage
      title="提交成功"
      onCancel={() => closeScreen(key, navigation.getState().routes[1]?.key)}
      onOk={() => replaceScreen(key, 'CashProcurementDetail', { id: params.id })}
    />
  );
}
