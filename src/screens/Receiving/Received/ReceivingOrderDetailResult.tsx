import { ResultPage } from '~/components/states/ResultPage';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function ReceivingOrderDetailResult({ navigation }: ScreenProps<'ReceivingOrderDetailResult'>) {
  const leave = () => onBack(navigation);
  return <ResultPage title="删除成功" info="请关注你的收料情况！" onCancel={leave} onOk={leave} />;
}
