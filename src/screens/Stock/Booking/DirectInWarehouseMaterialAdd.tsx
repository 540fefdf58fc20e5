import CircleX from 'lucide-react-native/icons/circle-x';
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindOfRoute } from '~/screens/Stock/shared/kinds';
import type { StockItem } from '~/services/Stock/stock';
import { newDraft } from '~/stores/Material/newMaterials';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { useStockDraft } from './useStockDraft';

const directIn = kindOfRoute('DirectInWarehouseCreate');

const isBegun = ({ materialName, unit, specification }: StockItem) =>
  Boolean(materialName?.trim() || unit?.trim() || specification?.trim());

/** Materials that the library lacks, typed on the way into a warehouse. */
export default function DirectInWarehouseMaterialAdd({
  route: { key, params },
}: ScreenProps<'DirectInWarehouseMaterialAdd'>) {
  const { inWarehouseStore: store } = useStores();
  const { name, type, selection } = params;
  const draft = useStockDraft(directIn, params.draft);
  const [rows, setRows] = useState<readonly StockItem[]>(() =>
    name ? [newDraft({ materialName: name }), newDraft()] : [newDraft()],
  );
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const columns = useMemo((): TableColumn<StockItem>[] => {
    // A name in the last row brings another one.
    const edit = (id: unknown, key: string, text: string) => {
      noteChange();
      setRows((all) => {
        const edited = all.map((row) => (row.id === id ? { ...row, [key]: text } : row));
        return key === 'materialName' && all.at(-1)?.id === id ? [...edited, newDraft()] : edited;
      });
    };
    const remove = (id: unknown) =>
      confirm('确认删除当前行么', undefined, { isDanger: true }).then(
        () =>
          setRows((all) => {
            const rest = all.filter((row) => row.id !== id);
            return rest.length ? rest : [newDraft()];
          }),
        () => {},
      );
    const input = (label: string, dataIndex: string, flex: number, required = false): TableColumn<StockItem> => ({
      title: () => (
        <Text style={styles.title}>
          {required && <Text style={styles.star}>*</Text>}
          {label}
        </Text>
      ),
      dataIndex,
      flex,
      render: (value, { id }) => (
        <View style={styles.cell}>
          <StockQuantityInput accessibilityLabel={label} value={value} onChange={(text) => edit(id, dataIndex, text)} />
        </View>
      ),
    });
    return [
      input('材料名称', 'materialName', 4, true),
      input('计量单位', 'unit', 3, true),
      input('规格', 'specification', 3),
      {
        width: touchSize,
        render: (_, { id }) => (
          <TouchableOpacity hitSlop={12} onPress={() => void remove(id)} accessibilityLabel="删除">
            <CircleX size={18} color={grayColor} />
          </TouchableOpacity>
        ),
      },
    ];
  }, [noteChange]);

  const submit = () => {
    const typed = rows.filter(isBegun);
    return save({
      check: () =>
        typed.length && typed.every((row) => row.materialName?.trim() && row.unit?.trim())
          ? undefined
          : '请完善材料名或者单位',
      send: () => store.addMaterialList(typed, draft),
      next:
        type === 'search'
          ? () => replaceScreen(key, 'DirectInWarehouseSelectMaterialSearch', { draft, selection })
          : undefined,
    });
  };

  return (
    <>
      <FormScrollView>
        <DataTable columns={columns} dataSource={rows} rowKey="id" />
      </FormScrollView>
      <FooterButton text="确认添加新材料" onPress={submit} />
    </>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 14 }, star: { color: dangerColor }, cell: { width: '100%' } });
