import { ResultPage } from '~/components/states/ResultPage';
import { backTo, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

export default function MaterialApplyDraftResult({ route: { key, params } }: ScreenProps<'MaterialApplyDraftResult'>) {
  return (
    <ResultPage
      title="成功存入草稿"
      onCancel={() => backTo('MaterialApplyDraft') || replaceScreen(key, 'MaterialApplyDraft')}
      onOk={() => replaceScreen(key, 'MaterialApply', { draftId: params.draftId })}
    />
  );
}
