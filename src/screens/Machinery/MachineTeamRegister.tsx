import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/controls/Button';
import { FooterButton } from '../../components/controls/FooterButton';
import { useRunning } from '../../components/hooks/useRunning';
import { pickerDate } from '../../components/pickers/picker';
import { Text } from '../../components/text/Text';
import { navigate, onBack } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import type { DaySheet, PickedMachine } from '../../services/machineTeam';
import { useStores } from '../../stores/useStores';
import { dangerColor, whiteColor } from '../../theme/colors';
import { spaces } from '../../theme/sizes';
import { regExp } from '../../utils/amounts';
import { alert, confirm, Toast } from '../../utils/feedback';
import type { WorkTimes } from './dayParts';
import { periodsText } from './dayParts';
import { SheetGrid, SheetInputRow, SheetLine, SheetPhotoTextRow, SheetSelectRow } from './shared/SheetRows';

type MachineRow = PickedMachine & { workingHours?: string; content?: string; times?: WorkTimes };

export default function MachineTeamRegister({ route, navigation }: ScreenProps<'MachineTeamRegister'>) {
  const { machineTeamStore } = useStores();
  const { projectId } = route.params;
  const [supplier, setSupplier] = useState<DaySheet>({});
  const [jobDate, setJobDate] = useState('');
  const [rows, setRows] = useState<readonly MachineRow[]>([]);
  const [settlementFile, setPhotos] = useState<string[]>([]);
  const [isSaved, setSaved] = useState(false);
  const [, run] = useRunning();
  useEffect(() => {
    if (!isSaved) return;
    const timer = setTimeout(() => onBack(navigation), 500);
    return () => clearTimeout(timer);
  }, [isSaved, navigation]);

  const add = (machine: PickedMachine) => {
    if (machine.id && rows.some(({ id }) => id === machine.id)) alert('该材料已经选择');
    else setRows([...rows, machine]);
  };
  const change = (index: number, fields: MachineRow) =>
    setRows((now) => now.map((row, i) => (i === index ? { ...row, ...fields } : row)));
  const remove = async (row: MachineRow) => {
    await confirm('确定删除该机械吗');
    setRows(rows.filter((one) => one !== row));
    Toast.show('删除成功');
  };
  const submit = async () => {
    if (!supplier.supplierId) return Toast.show('请先选择供应商');
    if (!jobDate) return Toast.show('请先选择作业日期');
    if (!rows.length) return Toast.show('请先添加机械');
    if (rows.some(({ workingHours }) => !workingHours)) return Toast.show('合计时长不能为空');
    const mechanicalWorkloads = rows.map(({ times, ...row }) => ({
      ...row,
      ...times,
      materialId: row.id,
      category: row.category ?? [],
    }));
    await machineTeamStore.addMachineTeam({ projectId, ...supplier, jobDate, mechanicalWorkloads, settlementFile });
    Toast.show('台班登记成功');
    setSaved(true);
  };

  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.cards}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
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
            onSelect={() =>
              run(async () => setJobDate(await pickerDate({ selectedValue: jobDate || dayjs().format('YYYY-MM-DD') })))
            }
          />
        </SheetGrid>
        {rows.map((row, index) => (
          <SheetGrid key={row.id ?? index}>
            <SheetLine isEdit title={`台班${index + 1}`} titleStyle={styles.heading}>
              <Text style={styles.remove} accessibilityRole="button" onPress={() => run(() => remove(row))}>
                删除
              </Text>
            </SheetLine>
            <SheetInputRow spaceBetween title="机械名称" showData={row.materialName} />
            <SheetInputRow spaceBetween title="型号" showData={row.specification} />
            <SheetInputRow
              isEdit
              required
              spaceBetween
              title="合计时长（小时）"
              keyboardType="numeric"
              showData={row.workingHours}
              onChange={(workingHours) =>
                (!workingHours || regExp.Reg_Number.test(workingHours)) && change(index, { workingHours })
              }
            />
            <SheetSelectRow
              isEdit
              required={false}
              spaceBetween
              title="作业时间"
              showData={periodsText(row.times)}
              onSelect={() =>
                navigate('SelectWorkingHours', { data: row.times, onSelect: (times) => change(index, { times }) })
              }
            />
            <SheetInputRow
              isEdit
              vertical
              title="作业内容"
              placeholder="请输入作业内容描述"
              showData={row.content}
              onChange={(content) => change(index, { content })}
            />
          </SheetGrid>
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
      </ScrollView>
      <FooterButton text="提交" disabled={isSaved} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cards: { padding: spaces.edge, gap: spaces.edge },
  heading: { flex: 1, fontWeight: 'bold' },
  remove: { padding: spaces.edge, color: dangerColor },
});
