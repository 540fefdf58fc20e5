import CircleX from 'lucide-react-native/icons/circle-x';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { idOrPlace } from '~/screens/Stock/shared/stockLists';
import type { StockItem } from '~/services/warehouse';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';

/** Materials that the library lacks, typed on the way into a warehouse. */
export default observer(function DirectInWarehouseMaterialAdd({
  route: { key, params },
}: ScreenProps<'DirectInWarehouseMaterialAdd'>) {
  const { inWarehouseStore: store } = useStores();
  const { name, type } = params;
  useEffect(() => {
    if (name) store.suggestName(name);
  }, [store, name]);

  const columns = useMemo((): TableColumn<StockItem>[] => {
    const input = (label: string, dataIndex: string, flex: number, required = false): TableColumn<StockItem> => ({
      title: () => (
        <Text style={styles.title}>
          {required && <Text style={styles.star}>*</Text>}
          {label}
        </Text>
      ),
      dataIndex,
      flex,
      render: (value, _, index) => (
        <View style={styles.cell}>
          <StockQuantityInput
            accessibilityLabel={label}
            value={value}
            onChange={(text) => store.editAddInfoItem(index, dataIndex, text)}
          />
        </View>
      ),
    });
    const remove = (index: number) =>
      confirm('确认删除当前行么').then(
        () => store.deleteAddInfoItem(index),
        () => {},
      );
    return [
      input('材料名称', 'materialName', 4, true),
      input('计量单位', 'unit', 3, true),
      input('规格', 'specification', 3),
      {
        width: touchSize,
        render: (_, __, index) => (
          <TouchableOpacity hitSlop={12} onPress={() => void remove(index)} accessibilityLabel="删除">
            <CircleX size={18} color={grayColor} />
          </TouchableOpacity>
        ),
      },
    ];
  }, [store]);

  const save = async () => {
    const rows = store.typedRows();
    if (!rows.length || rows.some((row) => !row.materialName || !row.unit)) return Toast.show('请完善材料名或者单位');
    await store.addMaterialList(rows);
    if (type === 'search') replaceScreen(key, 'DirectInWarehouseSelectMaterialSearch');
    else closeScreen(key);
  };

  return (
    <>
      <FormScrollView>
        <DataTable columns={columns} dataSource={store.addInfoList} rowKey={idOrPlace} />
      </FormScrollView>
      <FooterButton text="确认添加新材料" onPress={save} />
    </>
  );
});

const styles = StyleSheet.create({ title: { fontSize: 14 }, star: { color: dangerColor }, cell: { width: '100%' } });
