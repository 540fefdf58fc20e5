import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../../src/components/controls/CheckBox';
import { FooterButton } from '../../src/components/controls/FooterButton';
import { DataTable } from '../../src/components/table/DataTable';
import type { TableColumn } from '../../src/components/table/tableProps';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import type { MaterialCommonSelectParams, MaterialSelectParams } from '../../src/screens/Material/shared/pickerParams';
import type { MaterialRow } from '../../src/services/material';
import { whiteColor } from '../../src/theme/colors';
import { Toast } from '../../src/utils/feedback';
import { materials } from '../service/data/materials';

/** Ticks materials of the library, for all pickers that hand back a whole list. */
export default function SelectMaterial({ navigation, route }: ScreenProps<'SelectMaterial'>) {
  const { callBack, onConfirm, initSelectList, value } = route.params as MaterialSelectParams &
    MaterialCommonSelectParams;
  const [chosen, setChosen] = useState<MaterialRow[]>(() => value ?? JSON.parse(initSelectList || '[]'));
  const isChosen = (row: MaterialRow) => chosen.some((one) => one.supplierMaterial === row.supplierMaterial);
  const toggle = (row: MaterialRow) =>
    setChosen(
      isChosen(row) ? chosen.filter((one) => one.supplierMaterial !== row.supplierMaterial) : [...chosen, { ...row }],
    );
  const columns: TableColumn<MaterialRow>[] = [
    { width: 40, align: 'center', render: (_, row) => <CheckBox checked={isChosen(row)} /> },
    { title: '材料名称', dataIndex: 'materialName', width: 150 },
    { title: '规格', dataIndex: 'specification', width: 130 },
    { title: '单位', dataIndex: 'unit', width: 60 },
  ];
  const confirm = () => {
    if (onConfirm && !chosen.length) return Toast.show('请选择材料');
    (onConfirm ?? callBack)?.(chosen);
    navigation.goBack();
  };
  return (
    <View style={styles.page}>
      <DataTable
        scrollY
        columns={columns}
        dataSource={materials}
        rowKey="supplierMaterial"
        onRow={(row) => ({ onPress: () => toggle(row) })}
      />
      <FooterButton text={`确定（${chosen.length}）`} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
