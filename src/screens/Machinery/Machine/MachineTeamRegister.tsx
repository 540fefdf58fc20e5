import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { pickerDate } from '~/components/pickers/picker';
import { confirmBySystem } from '~/native/systemDialog';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SheetPhotoTextRow } from '~/screens/Machinery/shared/SheetPhotoRows';
import { SheetGrid, SheetSelectRow } from '~/screens/Machinery/shared/SheetRows';
import type { DaySheet, PickedMachine } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { alert, Toast } from '~/utils/feedback';
import { type MachineRow, MachineWorkloadItem } from './MachineWorkloadItem';

export default function MachineTeamRegister({ route }: ScreenProps<'MachineTeamRegister'>) {
  const { machineTeamStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const [supplier, setSupplier] = useState<DaySheet>({});
  const [jobDate, setJobDate] = useState('');
  const [rows, setRows] = useState<readonly MachineRow[]>([]);
  const [settlementFile, setPhotos] = useState<string[]>([]);
  const [, run] = useRunning();
  const save = useSaving();
  const isBegun = Boolean(supplier.supplierId || jobDate || rows.length || settlementFile.length);
  useLeaveGuard(() => isBegun && confirmLoss('填写的内容尚未提交，确定离开吗？'));

  // A machine that is new to the list can come when others have been added.
  const add = useStable((machine: PickedMachine) => {
    if (machine.id && rows.some(({ id }) => id === machine.id)) alert('该材料已经选择');
    else setRows([...rows, machine]);
  });
  const change = (index: number, fields: MachineRow) =>
    setRows((now) => now.map((row, i) => (i === index ? { ...row, ...fields } : row)));
  const remove = async (row: MachineRow) => {
    await confirmBySystem('确定删除该机械吗');
    setRows((now) => now.filter((one) => one !== row));
    Toast.show('删除成功');
  };
  const check = () => {
    if (!supplier.supplierId) return '请先选择供应商';
    if (!jobDate) return '请先选择作业日期';
    if (!rows.length) return '请先添加机械';
    if (rows.some(({ workingHours }) => !workingHours)) return '合计时长不能为空';
  };
  const send = () => {
    const mechanicalWorkloads = rows.map(({ times, ...row }) => ({
      ...row,
      ...times,
      materialId: row.id,
      category: row.category ?? [],
    }));
    return machineTeamStore.addMachineTeam({ projectId, ...supplier, jobDate, mechanicalWorkloads, settlementFile });
  };

  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.cards}>
        <SheetGrid>
          <SheetSelectRow
            isEdit
            spaceBetween
            title="供应商选择"
            showData={supplier.supplierName}
            onSelect={() =>
              navigate('SelectSupplierList', {
                supplierType: 1,
                projectId,
                onSelect: ({ supplierId, supplierName }) => setSupplier({ supplierId, supplierName }),
              })
            }
          />
          <SheetSelectRow
            isEdit
            spaceBetween
            title="作业日期"
            showData={jobDate}
            onSelect={() => run(async () => setJobDate(await pickerDate({ selectedValue: jobDate || getToday() })))}
          />
        </SheetGrid>
        {rows.map((row, index) => (
          <MachineWorkloadItem
            key={row.id ?? index}
            data={row}
            index={index}
            onChange={(fields) => change(index, fields)}
            deleteMaterial={() => run(() => remove(row))}
          />
        ))}
        <Button
          bordered
          block
          onPress={() =>
            navigate('ChooseMachineryList', { projectId, supplierId: supplier.supplierId ?? undefined, onSelect: add })
          }
        >
          添加机械
        </Button>
        <SheetGrid>
          <SheetPhotoTextRow
            isEdit
            onlyWater
            max={9}
            title="台班结算单"
            imgList={settlementFile}
            onChangeImg={(files) => setPhotos(files.map(({ url }) => url))}
          />
        </SheetGrid>
      </FormScrollView>
      <FooterButton text="提交" onPress={() => save({ check, send, done: '台班登记成功' })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cards: { padding: spaces.edge, gap: spaces.edge },
});
