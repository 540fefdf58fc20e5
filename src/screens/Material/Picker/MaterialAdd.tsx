import X from 'lucide-react-native/icons/x';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FooterButton } from '~/components/controls/FooterButton';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { isIOS } from '~/native/platform';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ColumnTitle } from '~/screens/Material/shared/ColumnTitle';
import type { MaterialRow } from '~/services/Material/material';
import { MaterialSelectedStore } from '~/stores/Material/MaterialSelectedStore';
import { useStores } from '~/stores/useStores';
import { grayColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';

const IOS_HEADER_HEIGHT = 44;

/** Materials that the library lacks, several at once. They come back ticked. */
export default observer(function MaterialAdd({ route: { params } }: ScreenProps<'MaterialAdd'>) {
  const root = useStores();
  const { projectId } = useFormProject(params);
  const { name, onAdded, callback } = params;
  const [store] = useState(() => {
    const own = new MaterialSelectedStore(root, projectId);
    if (name) setName(own, own.addInfoList[0], name);
    return own;
  });
  const headerHeight = useSafeAreaInsets().top + IOS_HEADER_HEIGHT;
  const noteChange = useUnsavedWork();
  const save = useSaving();

  useEffect(() => {
    // Adding asks again if this fails.
    quietly(root.procurement.getMaterialOrigin(projectId));
  }, [root, projectId]);

  const columns = useMemo(() => getColumns(store, noteChange), [store, noteChange]);
  const filled = store.addInfoList.map(trimmed).filter((row) => row.materialName || row.unit || row.specification);

  const add = () =>
    save({
      check: () => (filled.every((row) => row.materialName && row.unit) ? undefined : '请完善材料名或者单位'),
      send: () => store.addMaterialList(filled),
      onSaved: () => onAdded?.(store.selectedList),
      next: callback && (() => callback(store.selectedList)),
    });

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
function setName(store: MaterialSelectedStore, row: MaterialRow, name: string) {
  if (row.id === store.addInfoList.at(-1)?.id) store.addInfoItem();
  store.editAddInfoItem(row.id, 'materialName', name);
}

function getColumns(store: MaterialSelectedStore, noteChange: () => void): TableColumn<MaterialRow>[] {
  const input = (label: string, index: number, value: string, onChange: (text: string) => void) => (
    <View style={styles.input}>
      <StockQuantityInput
        multiline
        value={value}
        onChange={(text) => {
          noteChange();
          onChange(text);
        }}
        accessibilityLabel={`第${index + 1}行${label}`}
      />
    </View>
  );
  const column = (label: string, dataIndex: string, required?: boolean): TableColumn<MaterialRow> => ({
    title: () => <ColumnTitle title={label} required={required} />,
    dataIndex,
    width: 110,
    render: (value, { id }, index) => (
      <Row style={styles.cell}>{input(label, index, value, (text) => store.editAddInfoItem(id, dataIndex, text))}</Row>
    ),
  });
  const remove = ({ id }: MaterialRow) =>
    confirm('确认删除当前行么', undefined, { isDanger: true }).then(
      () => store.deleteAddInfoItem(id),
      () => {},
    );
  return [
    {
      title: () => <ColumnTitle title="材料名称" required />,
      dataIndex: 'materialName',
      flex: 1,
      render: (value, row, index) => (
        <Row style={styles.cell}>
          {input('材料名称', index, value, (text) => setName(store, row, text))}
          <TouchableOpacity
            onPress={() => remove(row)}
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
