import { ResultPage } from '~/components/states/ResultPage';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

/** Says that a diary is saved. */
export default function DiaryResult({ route: { key, params } }: ScreenProps<'DiaryResult'>) {
  return (
    <ResultPage
      title="提交成功"
      cancelText="完成"
      onCancel={() => closeScreen(key)}
      okText="查看详情"
      onOk={() => replaceScreen(key, 'DiaryPersonalDetail', params)}
    />
  );
}
