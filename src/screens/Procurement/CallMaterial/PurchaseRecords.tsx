import { TabView } from '~/components/layout/TabView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PiecemealRecordList } from '~/screens/Procurement/Piecemeal/shared/PiecemealRecordList';
import { CallOrderRecordList } from './CallOrderRecordList';

export default function PurchaseRecords({ route: { params } }: ScreenProps<'PurchaseRecords'>) {
  const { initialPage, projectId, projectName } = params;
  const project = { projectId, projectName };
  return (
    <TabView
      locked
      initialPage={Number(initialPage) === 1 ? 1 : 0}
      pages={[
        { heading: '零星采购记录', content: <PiecemealRecordList {...project} /> },
        { heading: '叫料记录', content: (isActive) => <CallOrderRecordList {...project} frozen={!isActive} /> },
      ]}
    />
  );
}
