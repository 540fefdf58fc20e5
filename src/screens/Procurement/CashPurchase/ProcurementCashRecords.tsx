import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { CashPurchaseRecordTab } from './CashPurchaseRecordTab';

/** A project's cash purchases, one tab for each way to pay. */
export default observer(function ProcurementCashRecords() {
  const { procurementCashListStore: personal, procurementCompanyCashListStore: company } = useStores().piecemealStore;
  useLayoutEffect(() => {
    personal.initList({ settlementMethod: 0 }).catch(() => {});
    company.initList({ settlementMethod: 1 }).catch(() => {});
  }, [personal, company]);

  const countOf = (store: typeof personal) => (store.initLoading === 0 ? (store.total ?? 0) : 0);
  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={35} />}
      activeTextStyle={styles.active}
      pages={[
        { heading: `个人现金支付(${countOf(personal)})`, content: <CashPurchaseRecordTab store={personal} type={0} /> },
        { heading: `公司账户支付(${countOf(company)})`, content: <CashPurchaseRecordTab store={company} type={1} /> },
      ]}
    />
  );
});

const styles = StyleSheet.create({ active: { fontWeight: 'bold', color: primaryColor } });
