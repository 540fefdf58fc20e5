import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SheetGrid, SheetInputRow } from '~/screens/Machinery/shared/SheetRows';
import type { PickedMachine } from '~/services/machineTeam';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

const fields = [
  { key: 'materialName', title: '机械名称', required: true },
  { key: 'unit', title: '单位', required: true },
  { key: 'specification', title: '规格型号' },
  { key: 'length', title: '长度', isNumber: true },
  { key: 'lengthUnitName', title: '长度单位' },
  { key: 'weight', title: '重量', isNumber: true },
  { key: 'weightUnitName', title: '重量单位' },
  { key: 'unitPriceTax', title: '单价', isNumber: true },
];

export default function MachineAdd({ route }: ScreenProps<'MachineAdd'>) {
  const { callback } = route.params;
  const { procurement } = useStores();
  const [typed, setTyped] = useState<Record<string, string>>({});
  const save = async () => {
    if (!typed.materialName?.trim()) return Toast.show('请输入机械名称');
    if (!typed.unit?.trim()) return Toast.show('请输入机械单位');
    const projectId = route.params.projectId ?? (await procurement.root.getProjectId());
    const machine: Record<string, unknown> = {
      ...typed,
      addSource: 2,
      budgetType: 12,
      ...(await procurement.originField(projectId)),
      projectId,
    };
    const created = await procurement.addNewMachine(machine);
    if (created) callback?.(created as PickedMachine);
    closeScreen(route.key);
  };
  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.rows}>
        <SheetGrid>
          {fields.map(({ key, isNumber, ...field }) => (
            <SheetInputRow
              key={key}
              {...field}
              isEdit
              spaceBetween
              keyboardType={isNumber ? 'numeric' : undefined}
              showData={typed[key]}
              onChange={(text) => setTyped({ ...typed, [key]: text })}
            />
          ))}
        </SheetGrid>
      </FormScrollView>
      <FooterButton text="保存" onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor }, rows: { padding: spaces.edge } });
