import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { RetryLine } from '~/components/states/RetryLine';
import type { RowKey, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { UnderlineTabs } from '~/screens/Procurement/Order/shared/ListSearchHeader';
import { type MaterialRow, materialList } from '~/services/Material/material';
import { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';
import { useStores } from '~/stores/useStores';
import { grayTextColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { AddMaterialButton } from './AddMaterialButton';
import { keyOf, LibraryCart } from './LibraryCart';

const tabs = [
  { value: 0, label: '未申请' },
  { value: 1, label: '已申请' },
];

/** The project's library, from which materials go into an application, or to the caller's `callback`. */
export default observer(function MaterialApplySearch({ route, navigation }: ScreenProps<'MaterialApplySearch'>) {
  const { hiddenDraft, hasRecords, hasBack, callback, getCart } = route.params;
  const stores = useStores();
  const { materialInfo, procurement } = stores;
  // What is picked for a caller gets a cart and a list of its own: an application may be under way.
  const [cart] = useState(
    () => getCart?.() ?? (callback ? new MaterialInfoStore(stores, { endsWithScreen: true }) : materialInfo),
  );
  const [list] = useState(() => (hasBack ? cart.materialListSearchStore : cart.materialListStore));
  const { projectId } = useFormProject(route.params);
  const [isApply, setIsApply] = useState(0);
  const [text, setText] = useState('');
  const [isTyping, setTyping] = useState(false);
  const materialName = useAfterPause(text);

  useEffect(() => {
    quietly(procurement.getMaterialOrigin(projectId));
  }, [procurement, projectId]);
  useShownAgain(() => quietly(list.refreshList()));
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: hiddenDraft ? undefined : () => <HeaderLinks hasRecords={hasRecords} /> });
  }, [navigation, hiddenDraft, hasRecords]);

  const { isInner } = procurement;
  const { total } = list;
  const columns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: () => <MaterialCountTitle count={total} />,
        flex: 1,
        render: (_, row) => <MaterialNameCell data={row} hasTag={isInner} />,
      },
      { title: '剩余可申请量', width: 116, align: 'flex-end', render: (_, row) => <SurplusQuantityCell data={row} /> },
    ],
    [total, isInner],
  );

  const query = { projectId, budgetType: '20', materialName };
  const other = tabs[1 - isApply];
  const keys = cart.selectedListIds as RowKey[];
  const select = (next: readonly RowKey[]) => {
    if (materialName) materialInfo.changeSearchContent(materialName);
    cart.changeSelectedList(next, list === cart.materialListSearchStore);
  };
  const toggle = (key: RowKey) => select(keys.includes(key) ? keys.filter((one) => one !== key) : [...keys, key]);
  const addNew = () => push('MaterialApplyAdd', { name: text, projectId, callback: (rows) => cart.include(rows) });
  const finish = () => {
    callback?.([...cart.selectedList]);
    if (callback || hasBack) closeScreen(route.key);
    else navigate('MaterialApply');
  };

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <View style={styles.fill}>
          <SearchInput
            height={36}
            placeholder="请输入材料名称"
            value={text}
            onChangeText={setText}
            onFocus={() => setTyping(true)}
          />
        </View>
        <AddMaterialButton text="新增材料" onPress={addNew} />
      </View>
      {isTyping && !text && (
        <View style={styles.history}>
          {materialInfo.searchHistories.slice(0, 8).map((term) => (
            <Button key={term} light rounded onPress={() => setText(term)} textStyle={styles.note}>
              {term}
            </Button>
          ))}
        </View>
      )}
      {!callback && <UnderlineTabs tabs={tabs} value={isApply} onChange={setIsApply} />}
      <View style={styles.fill}>
        <PagedListView
          store={list}
          params={{ ...query, isApply: callback ? undefined : isApply }}
          rowKey={keyOf}
          columns={columns}
          scrollX={false}
          emptyTitle={materialName ? `${callback ? '' : `“${tabs[isApply].label}”里`}没有找到` : '暂无材料'}
          emptyProps={{
            action: materialName && (
              <WhereElse
                query={callback ? undefined : { ...query, isApply: other.value }}
                tab={other.label}
                onOpen={() => setIsApply(other.value)}
              />
            ),
          }}
          rowSelection={{ selectedRowKeys: keys, onChange: select }}
          onRow={(row) => ({ onPress: () => toggle(keyOf(row)) })}
        />
      </View>
      <LibraryCart cart={cart} onSubmit={finish} />
    </View>
  );
});

interface WhereElseProps {
  /** What the other tab is asked, where there is one. */
  query?: object;
  tab: string;
  onOpen: () => void;
}

/** Whoever only hears that there is nothing creates a material a second time, outside the budget. */
function WhereElse({ query, tab, onOpen }: WhereElseProps) {
  const { data, loading, reload } = useLoaded(
    async () => (query ? materialList({ ...query, current: 1, size: 1 }) : null),
    query,
  );
  if (loading !== 0) return <RetryLine loading={loading} onRetry={reload} />;
  if (!data?.records?.length) return <Text gray>可以点“新增材料”添加</Text>;
  return <Button onPress={onOpen}>{`去看“${tab}”里找到的`}</Button>;
}

function HeaderLinks({ hasRecords }: { hasRecords?: boolean }) {
  const link = (text: string, to: 'MaterialApplyDraft' | 'MaterialApplyRecord') => (
    <TouchableOpacity style={styles.link} onPress={() => navigate(to)} accessibilityRole="button">
      <Text style={styles.linkText}>{text}</Text>
    </TouchableOpacity>
  );
  return (
    <View style={styles.links}>
      {link('草稿箱', 'MaterialApplyDraft')}
      {hasRecords && link('采购记录', 'MaterialApplyRecord')}
    </View>
  );
}

function SurplusQuantityCell({ data }: { data: MaterialRow }) {
  const quantity = data.surplusAvailableQuantity as number | null | undefined;
  const unit = data.unit || data.unitName || '';
  if (quantity == null) return <Text style={styles.unknown}>{`-- ${unit}`}</Text>;
  return (
    <Text bold>
      {quantity}
      <Text style={styles.note}>{` ${unit}`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  fill: { flex: 1 },
  search: { flexDirection: 'row', alignItems: 'center', paddingVertical: spaces.s, paddingRight: spaces.edge },
  history: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s, paddingHorizontal: spaces.edge },
  links: { flexDirection: 'row', paddingRight: spaces.xs },
  link: { justifyContent: 'center', height: touchSize, paddingHorizontal: spaces.xs },
  linkText: { fontSize: fontSizes.note, color: whiteColor },
  note: { fontSize: fontSizes.note, fontWeight: 'normal', color: grayTextColor },
  unknown: { fontSize: fontSizes.note, color: warningColor },
});
