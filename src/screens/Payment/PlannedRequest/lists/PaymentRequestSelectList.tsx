import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { useStores } from '~/stores/useStores';
import { linkColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { listTable, plannedColumns } from './columns';

/** The suppliers in this month's plan, each with the way to ask for its payment. */
export default function PaymentRequestSelectList() {
  const { paymentRequestStore } = useStores();
  const list = paymentRequestStore.requestSelectListPageStore;
  const columns = useMemo(() => plannedColumns(list), [list]);
  useShownAgain(() => quietly(list.refreshList()));
  return (
    <BluePage>
      <SearchButtonBar dark radius onPress={() => navigate('PaymentRequestSelectListSearch')} />
      <TouchableOpacity style={styles.other} onPress={() => navigate('PaymentRequestCreate')} accessibilityRole="link">
        <Text style={styles.text}>
          没找到供应商？直接<Text style={[styles.text, styles.link]}>发起付款申请</Text>
        </Text>
      </TouchableOpacity>
      <PagedListView {...listTable} store={list} columns={columns} scrollX={false} />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  other: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.edge },
  text: { fontSize: fontSizes.body },
  link: { color: linkColor },
});
