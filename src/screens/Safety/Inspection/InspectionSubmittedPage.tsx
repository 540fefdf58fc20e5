import { ResultPage } from '~/components/states/ResultPage';
import { onBack, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';

/** Ends a patrol, or goes on with the next one. */
export default function InspectionSubmittedPage({ navigation, route }: ScreenProps<'InspectionSubmittedPage'>) {
  return (
    <ResultPage
      title="巡检记录已提交"
      cancelText="继续巡检"
      onCancel={() => replaceScreen(route.key, 'InspectionCreate', {})}
      okText="结束巡检"
      onOk={() => onBack(navigation)}
    />
  );
}
