import { ResultPage } from '~/components/states/ResultPage';
import { onBack, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function PaymentRequestResult({ route, navigation }: ScreenProps<'PaymentRequestResult'>) {
  return (
    <ResultPage
      title="提交成功"
      info="请关注你的申请审批情况！"
      onCancel={() => onBack(navigation)}
      onOk={() => replaceScreen(route.key, 'PaymentRequestDetail', { id: route.params.id })}
    />
  );
}
