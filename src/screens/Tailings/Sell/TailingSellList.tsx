import SquarePen from 'lucide-react-native/icons/square-pen';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { TailingRow, tailingStyles } from '~/screens/Tailings/shared/TailingRow';
import { useTailingList } from '~/screens/Tailings/shared/useTailingList';
import type { TailingItem } from '~/services/Tailings/tailing';
import { TailingStoreTypeEnum } from '~/stores/Tailings/TailingStore';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** What the project has left over, on sale and off sale. */
export default observer(function TailingSellList() {
  const { list, searched, refresh } = useTailingList(TailingStoreTypeEnum.Sell);
  const add = () => push('TailingSellCreate', { onRefresh: refresh });
  useHeaderButton('＋ 新增', add, { color: whiteColor });

  const renderRow = useCallback(
    ({ item }: { item: TailingItem }) => (
      <TailingRow
        item={item}
        badge={Number(item.putawayState) === 2 ? '已下架' : null}
        mark={editMark}
        onPress={() => push('TailingSellCreate', { materialInfo: item, onRefresh: refresh })}
        style={tailingStyles.gap}
      />
    ),
    [refresh],
  );

  return (
    <View style={styles.page}>
      <SearchEntryBar
        dark
        radius
        text="请输入尾料名称"
        remote
        store={searched}
        searchKey="tailingsName"
        renderItem={renderRow}
      />
      <PagedListView
        store={list}
        renderRow={renderRow}
        emptyTitle="目前暂无尾料在售"
        emptyProps={{
          action: (
            <Button rounded onPress={add}>
              添加尾料
            </Button>
          ),
        }}
        ListFooterComponent={<View style={tailingStyles.end} />}
      />
      {list.list.length > 0 && (
        <FooterButton
          text="出库登记"
          onPress={() => push('TailingSellRegister', { onRefresh: refresh, backType: 1 })}
        />
      )}
    </View>
  );
});

const editMark = (
  <Row style={{ alignItems: 'center', gap: spaces.xs }}>
    <SquarePen size={14} color={primaryColor} />
    <Text style={{ fontSize: fontSizes.note, color: primaryColor }}>编辑</Text>
  </Row>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
