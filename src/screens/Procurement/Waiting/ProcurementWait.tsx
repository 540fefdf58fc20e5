import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { TabView } from '~/components/layout/TabView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { statusBarWhiteColor } from '~/theme/colors';
import { PurchasedMaterialList } from './PurchasedMaterialList';
import { WaitingPurchaseList } from './WaitingPurchaseList';

/** The approved materials of a project: those that wait for a buyer, and those that were dealt with. */
export default function ProcurementWait({ route: { key, params } }: ScreenProps<'ProcurementWait'>) {
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <TabView
        key={params.projectId}
        locked
        pages={[
          { heading: '待采购', content: <WaitingPurchaseList routeKey={key} {...params} /> },
          {
            heading: '已采购',
            content: (isActive) => <PurchasedMaterialList isActive={isActive} projectId={params.projectId} />,
          },
        ]}
      />
    </>
  );
}
