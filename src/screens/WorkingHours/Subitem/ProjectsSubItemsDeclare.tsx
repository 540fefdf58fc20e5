import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { pickerMonth } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkerSubitem } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';

/** Declares how much of a sub-item was done in a month. */
export default function ProjectsSubItemsDeclare({ route }: ScreenProps<'ProjectsSubItemsDeclare'>) {
  const { projectSubitems } = useStores();
  const { info } = route.params;
  const { projectId } = useFormProject();
  const isFixed = Boolean(info?.id);
  const [subitem, setSubitem] = useState<WorkerSubitem | undefined>(isFixed ? info : undefined);
  const [month, setMonth] = useState('');
  const [amount, setAmount] = useState('');
  const [remarks, setRemarks] = useState('');
  const [, run] = useRunning();
  const markChanged = useUnsavedWork();
  const save = useSaving();

  const chooseSubitem = () =>
    navigate('ProjectsSubItemsSelect', {
      projectId,
      selected: subitem,
      confirm: (chosen) => {
        markChanged();
        setSubitem(chosen);
      },
    });
  const chooseMonth = async () => {
    const chosen = await pickerMonth({
      minYear: 2010,
      maxYear: dayjs().year(),
      selectedValue: month || dayjs().format('YYYY-MM'),
    });
    markChanged();
    setMonth(chosen);
  };

  const submit = () =>
    save({
      check: () => {
        if (!subitem?.id) return '请选择项目';
        if (!month) return '请选择月份';
        if (!isPositive(amount)) return '请输入数量';
      },
      send: async () => subitem && (await projectSubitems.declare({ subitemId: subitem.id, month, amount, remarks })),
    });

  return (
    <View style={styles.page}>
      <FormScrollView>
        <View style={styles.rows}>
          <FieldRow
            label="施工分项名称"
            value={subitem?.name}
            placeholder="请选择施工分项"
            hasArrow={!isFixed}
            onPress={isFixed ? undefined : chooseSubitem}
          />
        </View>
        <View style={styles.rows}>
          <FieldRow
            label="申报月份"
            value={month || undefined}
            placeholder="请选择"
            hasArrow
            noBorder={false}
            isSpace={false}
            onPress={() => void run(chooseMonth)}
          />
          <InputRow
            label="申报数量"
            placeholder="请输入"
            value={amount}
            onChange={(text) => {
              markChanged();
              setAmount(String(text ?? ''));
            }}
            isNumDot
            keyboardType="decimal-pad"
            tailName={subitem?.salaryUnit}
          />
        </View>
        <Text style={styles.note}>申报数量单位与具体项目单位相对应</Text>
        <View style={styles.rows}>
          <TextareaField
            label="备注"
            placeholder="请输入具体申报内容，如外墙、架子等"
            value={remarks}
            onChange={(text) => {
              markChanged();
              setRemarks(text ?? '');
            }}
          />
        </View>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { marginTop: spaces.edge, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  note: { marginTop: spaces.edge, fontSize: fontSizes.note, color: grayTextColor, textAlign: 'center' },
});
