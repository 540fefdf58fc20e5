import WarehouseIcon from 'lucide-react-native/icons/warehouse';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useHeaderButton } from '../../components/hooks/useHeaderButton';
import { useLoaded } from '../../components/hooks/useLoaded';
import { Chevron } from '../../components/layout/Chevron';
import { RefreshList } from '../../components/lists/RefreshList';
import { Text } from '../../components/text/Text';
import { navigate } from '../../navigation/navigate';
import type { WarehouseRecord } from '../../services/warehouse';
import { useStores } from '../../stores/useStores';
import { noteColor, primaryColor, whiteColor } from '../../theme/colors';
import { fontSizes, spaces } from '../../theme/sizes';

/** The warehouses of the current project. */
export default function WarehouseManage() {
  const { warehouseStore } = useStores();
  const load = useLoaded(() => warehouseStore.fetchWarehouseList());
  const edit = (data?: WarehouseRecord) => navigate('WarehouseEdit', { data, onSuccess: load.reload });
  useHeaderButton('新增仓库', () => edit(), { color: whiteColor });
  return (
    <RefreshList
      load={load}
      data={load.data ?? []}
      emptyTitle="暂无数据"
      rowKey="id"
      renderRow={({ item }) => (
        <TouchableOpacity style={styles.card} onPress={() => edit(item)} accessibilityRole="button">
          <WarehouseIcon size={36} color={primaryColor} />
          <View style={styles.texts}>
            <Text style={styles.name}>{item.name}</Text>
            <Text style={styles.note}>联系人：{item.contractPerson || '-'}</Text>
            <Text style={styles.note}>联系电话：{item.contractPhone || '-'}</Text>
          </View>
          <Chevron />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    marginTop: spaces.edge,
    marginHorizontal: spaces.edge,
    padding: spaces.m,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
