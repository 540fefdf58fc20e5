import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';

import type { ScreenProps } from '~/navigation/ScreenProps';
import { SheetGrid, SheetInputRow } from '~/screens/Machinery/shared/SheetRows';
import type { PickedMachine } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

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
  const { projectId } = useFormProject(route.params);
  const noteChange = useUnsavedWork();
  const save = useSaving();
  const submit = () =>
    save({
      check: () =>
        (!typed.materialName?.trim() && '请输入机械名称') || (!typed.unit?.trim() && '请输入机械单位') || undefined,
      send: async () => {
        const origin = await procurement.originField(projectId);
        const machine: Record<string, unknown> = { ...typed, addSource: 2, budgetType: 12, ...origin, projectId };
        return procurement.addNewMachine(machine);
      },
      needsAnswer: true,
      onSaved: (created) => callback?.(created as PickedMachine),
    });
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
              onChange={(text) => {
                noteChange();
                setTyped({ ...typed, [key]: text });
              }}
            />
          ))}
        </SheetGrid>
      </FormScrollView>
      <FooterButton text="保存" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor }, rows: { padding: spaces.edge } });
