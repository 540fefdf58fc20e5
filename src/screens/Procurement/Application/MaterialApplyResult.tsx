import { ResultPage } from '~/components/states/ResultPage';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function MaterialApplyResult({ route: { key, params } }: ScreenProps<'MaterialApplyResult'>) {
  return (
    <ResultPage
      title="提交成功"
      info="请关注你的审批情况"
      onCancel={() => replaceScreen(key, 'MaterialApplyList', { id: params.id })}
      onOk={() => replaceScreen(key, 'ApprovalDetail', { processId: params.processId })}
    />
  );
}
