import { ResultPage } from '~/components/states/ResultPage';
import { backTo, onBack, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function PaymentPlanResult({ route, navigation }: ScreenProps<'PaymentPlanResult'>) {
  return (
    <ResultPage
      title="提交成功"
      info="请关注你的申请审批情况！"
      cancelText="回到项目中心"
      onCancel={() => onBack(navigation)}
      okText="查看排款计划"
      onOk={() => backTo('PaymentPlanList') || replaceScreen(route.key, 'PaymentPlanList')}
    />
  );
}
