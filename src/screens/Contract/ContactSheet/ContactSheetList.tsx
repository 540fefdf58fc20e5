import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, grayTextColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { type Adjustment, costOf, durationOf } from './adjustments';
import { ContactSheetCard } from './ContactSheetCard';

export default function ContactSheetList() {
  const { contactStore } = useStores();
  const { contactPageStore: store } = contactStore;
  const [overall, setOverall] = useState<string>();
  const summary = useLoaded(() => contactStore.fetchContactSummary());
  const total = summary.data ?? {};
  const search = (text: string) => {
    setOverall(text);
    summary.reload();
  };
  const refresh = () => quietly(summary.reload(), store.refreshList());

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <View style={styles.head}>
        <SearchInput
          height={40}
          placeholder="请输入编号或发起人"
          value={overall ?? ''}
          onChangeText={search}
          backgroundColor={containerBackgroundColor}
          style={styles.search}
        />
        <Row>
          <Total caption="累计费用调整/元" none="0.00" {...costOf(total)} />
          <Total caption="累计工期调整/天" none="0" {...durationOf(total)} />
        </Row>
      </View>
      <PagedListView
        store={store}
        params={{ overall, budgetType: '20' }}
        onRefresh={summary.reload}
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => <ContactSheetCard data={item} onRefresh={refresh} />}
      />
    </>
  );
}

const Total = ({ caption, none, way, text, by }: Adjustment & { caption: string; none: string }) => (
  <View style={styles.total}>
    <Text style={way === -1 && styles.less}>
      {way && text ? `${text} ` : ''}
      <Text style={[styles.figure, way === -1 && styles.less]}>{way === 0 ? none : (by ?? '-')}</Text>
    </Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 12, padding: 12, backgroundColor: whiteColor },
  search: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginHorizontal: 0 },
  total: { flex: 1, alignItems: 'center', gap: 2 },
  figure: { fontSize: 24, fontWeight: 'bold' },
  less: { color: '#FF6C6E' },
  caption: { fontSize: 13, color: grayTextColor },
});
