import X from 'lucide-react-native/icons/x';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FooterButton } from '~/components/controls/FooterButton';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { isIOS } from '~/native/platform';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ColumnTitle } from '~/screens/Material/shared/ColumnTitle';
import type { MaterialRow } from '~/services/material';
import type { MaterialSelectedStore } from '~/stores/MaterialSelectedStore';
import { useStores } from '~/stores/useStores';
import { grayColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';

const IOS_HEADER_HEIGHT = 44;

/** Materials that the library lacks, several at once. They come back ticked. */
export default observer(function MaterialAdd({ route: { key, params } }: ScreenProps<'MaterialAdd'>) {
  const { materialSelectedStore: store, procurement } = useStores();
  const { name, projectId, callback } = params;
  const headerHeight = useSafeAreaInsets().top + IOS_HEADER_HEIGHT;

  useEffect(() => {
    // Adding asks again if this fails.
    procurement.getMaterialOrigin(projectId).catch(() => {});
    if (name) setName(store, 0, name);
  }, [store, procurement, projectId, name]);

  const columns = useMemo(() => getColumns(store), [store]);
  const filled = store.addInfoList.map(trimmed).filter((row) => row.materialName || row.unit || row.specification);

  const add = async () => {
    if (filled.some((row) => !row.materialName || !row.unit)) return Toast.show('请完善材料名或者单位');
    await store.addMaterialList(filled, projectId);
    if (callback) callback(store.selectedList);
    else closeScreen(key);
  };

  return (
    <KeyboardAvoidingView
      style={styles.page}
      behavior="padding"
      enabled={isIOS()}
      keyboardVerticalOffset={headerHeight}
    >
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <View style={styles.fill}>
        <DataTable scrollY scrollX={false} columns={columns} dataSource={store.addInfoList} rowKey="id" />
      </View>
      <FooterButton text="确认添加新材料" disabled={!filled.length} onPress={add} />
    </KeyboardAvoidingView>
  );
});

const trimmed = (row: MaterialRow): MaterialRow => ({
  ...row,
  materialName: row.materialName?.trim(),
  unit: row.unit?.trim(),
  specification: row.specification?.trim(),
});

/** A name in the last row opens another one. */
function setName(store: MaterialSelectedStore, index: number, name: string) {
  if (index === store.addInfoList.length - 1) store.addInfoItem();
  store.editAddInfoItem(index, 'materialName', name);
}

function getColumns(store: MaterialSelectedStore): TableColumn<MaterialRow>[] {
  const input = (label: string, index: number, value: string, onChange: (text: string) => void) => (
    <View style={styles.input}>
      <StockQuantityInput multiline value={value} onChange={onChange} accessibilityLabel={`第${index + 1}行${label}`} />
    </View>
  );
  const column = (label: string, dataIndex: string, required?: boolean): TableColumn<MaterialRow> => ({
    title: () => <ColumnTitle title={label} required={required} />,
    dataIndex,
    width: 110,
    render: (value, _, index) => (
      <Row style={styles.cell}>
        {input(label, index, value, (text) => store.editAddInfoItem(index, dataIndex, text))}
      </Row>
    ),
  });
  const remove = (index: number) =>
    confirm('确认删除当前行么').then(
      () => store.deleteAddInfoItem(index),
      () => {},
    );
  return [
    {
      title: () => <ColumnTitle title="材料名称" required />,
      dataIndex: 'materialName',
      flex: 1,
      render: (value, _, index) => (
        <Row style={styles.cell}>
          {input('材料名称', index, value, (text) => setName(store, index, text))}
          <TouchableOpacity
            onPress={() => remove(index)}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel={`删除第${index + 1}行`}
          >
            <X size={16} color={grayColor} />
          </TouchableOpacity>
        </Row>
      ),
    },
    column('计量单位', 'unit', true),
    column('规格', 'specification'),
  ];
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  fill: { flex: 1 },
  cell: { alignSelf: 'stretch', alignItems: 'flex-start', gap: spaces.xs },
  input: { flex: 1 },
});
