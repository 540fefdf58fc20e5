import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { SearchHeader } from '~/components/search/SearchHeader';
import { Text } from '~/components/text/Text';
import { navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { amountColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { searchColumns } from './lineColumns';
import { isOn } from './rules';
import { quietTable } from './shared/BluePage';

export default observer(function PaymentPlanDetailSearch({
  route,
  navigation,
}: ScreenProps<'PaymentPlanDetailSearch'>) {
  const { planId, pageName, isEditable } = route.params;
  const found = useOwnList(useStores().paymentPlanStore.planDetailPageStore);
  const [text, setText] = useState<string>();
  const supplierName = useAfterPause(text);
  const { width } = useScreenSize();
  const columns = useMemo(() => searchColumns(found, isOn(isEditable), width), [found, isEditable, width]);
  useShownAgain(() => quietly(found.refreshList()));

  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入供应商名称" onChangeText={setText} onCancel={() => onBack(navigation)} />
      {supplierName && !found.initLoading ? (
        <Text style={styles.found}>
          共找到<Text style={styles.count}>{found.total || 0}</Text>个包含“{supplierName}”的供应商
        </Text>
      ) : null}
      <PagedListView
        {...quietTable}
        store={found}
        params={{ planId, supplierName }}
        columns={columns}
        rowHeight={56}
        onRow={({ id }) => ({ onPress: () => navigate('PaymentPlanItemDetail', { itemId: id, pageName, isEditable }) })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  found: { paddingHorizontal: spaces.edge, paddingBottom: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  count: { fontSize: fontSizes.note, color: amountColor },
});
