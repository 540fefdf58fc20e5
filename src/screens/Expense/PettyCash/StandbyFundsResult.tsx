import { ResultPage } from '~/components/states/ResultPage';
import { onBack, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function StandbyFundsResult({ navigation, route }: ScreenProps<'StandbyFundsResult'>) {
  const { id } = route.params;
  return (
    <ResultPage
      title="提交成功"
      info="请关注你的申请审批情况！"
      cancelText="回到项目中心"
      onCancel={() => onBack(navigation)}
      onOk={() => id && replaceScreen(route.key, 'ApprovalDetail', { processId: id })}
    />
  );
}
