import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { Text } from '~/components/text/Text';
import { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { DocRecord } from '~/services/Workbench/document';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** The received or the sent documents. */
export default function DocList({ route }: ScreenProps<'ReceiveDocList' | 'SendDocList'>) {
  const stores = useStores();
  const isReceived = route.name === 'ReceiveDocList';
  const store = isReceived ? stores.receiveDocStore.receiveListStore : stores.receiveDocStore.sendDocListStore;
  const itemRow = isReceived ? receivedRow : sentRow;

  const search = () =>
    navigate('MyWaitToDoListSearch', {
      itemStore: new PagedListStore(store.getListApi, stores),
      itemRow,
      searchString: 'condition',
      placeholder: '请输入',
    });
  const register = () =>
    navigate(isReceived ? 'ReceiveDocCreate' : 'SendDocCreate', { onRefresh: () => quietly(store.refreshList()) });

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SearchButtonBar white text="请输入" onPress={search} />
      <View style={styles.page}>
        <PagedListView store={store} renderRow={itemRow} emptyTitle="暂无内容" emptyProps={{ bold: true }} />
      </View>
      <FooterButton transparentBackground text={isReceived ? '新增收文登记' : '新增发文登记'} onPress={register} />
    </View>
  );
}

const receivedRow = ({ item }: RowInfo<DocRecord>) => <DocCard doc={item} isReceiveRoute />;
const sentRow = ({ item }: RowInfo<DocRecord>) => <DocCard doc={item} isReceiveRoute={false} />;

function DocCard({ doc, isReceiveRoute }: { doc: DocRecord; isReceiveRoute: boolean }) {
  const word = isReceiveRoute ? '收文' : '发文';
  const lines = [
    [`${word}主题`, doc.theme],
    [`${word}类型`, doc.type],
    isReceiveRoute ? ['发文方', doc.sender] : ['收文方', doc.receiver],
    ['登记人', doc.creator],
  ];
  const open = () => navigate('ReceiveDocDetails', { isReceiveRoute, id: doc.id });
  return (
    <TouchableOpacity style={styles.card} onPress={open}>
      {lines.map(([label, value], index) => (
        <View key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, index === 0 && styles.theme]} numberOfLines={2}>
            {value || '-'}
          </Text>
        </View>
      ))}
      <View style={styles.foot}>
        <Text style={styles.date}>{`${word}时间：${doc.time ?? '-'}`}</Text>
        <Button bordered rounded style={styles.open} textStyle={styles.openText} onPress={open}>
          查看详情
        </Button>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  card: {
    gap: 8,
    marginTop: 8,
    marginHorizontal: spaces.edge,
    padding: 14,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  line: { flexDirection: 'row', gap: 16 },
  label: { fontSize: 14, color: grayTextColor },
  value: { flex: 1, fontSize: 14, textAlign: 'right' },
  theme: { fontWeight: 'bold' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  date: { flex: 1, fontSize: 13, color: grayTextColor },
  open: { width: 118, height: 27, minHeight: 27, paddingVertical: 0 },
  openText: { fontSize: 13 },
});
