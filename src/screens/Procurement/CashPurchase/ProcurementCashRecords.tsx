import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { failureOf } from '~/framework/loading';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { CashPurchaseRecordTab } from './CashPurchaseRecordTab';

/** A project's cash purchases, one tab for each way to pay. */
export default observer(function ProcurementCashRecords() {
  const { procurementCashListStore: personal, procurementCompanyCashListStore: company } = useStores().piecemealStore;
  useLayoutEffect(() => {
    quietly(personal.initList({ settlementMethod: 0 }));
    quietly(company.initList({ settlementMethod: 1 }));
  }, [personal, company]);

  const headingOf = (text: string, store: typeof personal) =>
    store.initLoading === 0 && !failureOf(store.listLoading) ? `${text}(${store.total ?? 0})` : text;
  // A changed order may be paid in the other way now.
  const refresh = () => quietly(personal.refreshList(), company.refreshList());
  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={35} />}
      activeTextStyle={styles.active}
      pages={[
        {
          heading: headingOf('个人现金支付', personal),
          content: <CashPurchaseRecordTab store={personal} type={0} onChanged={refresh} />,
        },
        {
          heading: headingOf('公司账户支付', company),
          content: <CashPurchaseRecordTab store={company} type={1} onChanged={refresh} />,
        },
      ]}
    />
  );
});

const styles = StyleSheet.create({ active: { fontWeight: 'bold', color: primaryColor } });
