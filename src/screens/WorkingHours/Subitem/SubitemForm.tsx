import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Text } from '~/components/text/Text';
import { backTo, navigate } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { AddTile, PersonTile, PersonTiles } from '~/screens/WorkingHours/shared/PersonTile';
import type { WorkerRecord } from '~/services/Workforce/worker';
import type { SubitemEdit, SubitemRecord } from '~/services/WorkingHours/subitem';
import { noteColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import { SalaryUnitPicker } from './SalaryUnitPicker';

interface SubitemFormProps {
  /** The sub-item to change; missing for a new one. */
  data?: SubitemRecord;
  projectId?: string;
  onSave: (record: SubitemEdit) => Promise<void>;
}

export function SubitemForm({ data, projectId, onSave }: SubitemFormProps) {
  const [name, setName] = useState(data?.name ?? '');
  const [salaryUnit, setSalaryUnit] = useState(data?.salaryUnit ?? '');
  const [salaryRule, setSalaryRule] = useState(String(data?.salaryRule ?? ''));
  const [workers, setWorkers] = useState(data?.workerList ?? []);
  const formRoute = useRoute().name as RouteName;
  const markChanged = useUnsavedWork();
  const save = useSaving();

  const change =
    <Value,>(set: (value: Value) => void) =>
    (value: Value) => {
      markChanged();
      set(value);
    };

  useHeaderButton('保存', () =>
    save({
      check: () => {
        if (!name.trim()) return '请输入分项名称';
        if (!salaryUnit) return '请选择计薪单位';
        if (!isPositive(salaryRule)) return '请输入计薪规则';
      },
      send: () =>
        onSave({ id: data?.id, projectId, name, salaryUnit, salaryRule, baseIds: workers.map(({ baseId }) => baseId) }),
    }),
  );

  const addWorkers = () =>
    navigate('WorkersAddGroupList', {
      inProject: true,
      projectId,
      path: 'ProjectsSubItemsSelectWorkers',
      subitemId: data?.id ?? '',
      confirm: (picked) => {
        markChanged();
        setWorkers((present) => [...present, ...picked.filter((one) => !isAmong(present, one))]);
        backTo(formRoute);
      },
    });
  const remove = change((worker: WorkerRecord) =>
    setWorkers((present) => present.filter(({ baseId }) => baseId !== worker.baseId)),
  );

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={styles.rows}>
        <InputRow
          label="施工分项名称"
          placeholder="请输入名称"
          value={name}
          onChange={change((text) => setName(String(text ?? '')))}
          noBorder={false}
          isSpace={false}
        />
        <SalaryUnitPicker defaultValue={salaryUnit} onSelect={change(setSalaryUnit)}>
          <FieldRow
            label="计薪单位"
            value={salaryUnit || undefined}
            placeholder="选择单位"
            hasArrow
            noBorder={false}
            isSpace={false}
          />
        </SalaryUnitPicker>
        <InputRow
          label="计薪规则"
          placeholder="请输入数字"
          value={salaryRule}
          onChange={change((text) => setSalaryRule(String(text ?? '')))}
          isNumDot
          keyboardType="decimal-pad"
          tailName={`元/${salaryUnit}`}
        />
      </View>
      <ListSection title="参与人员">
        <PersonTiles>
          {workers.map((worker) => (
            <PersonTile key={worker.baseId} item={worker} hasEdit onPress={remove} />
          ))}
          <AddTile onPress={addWorkers} />
        </PersonTiles>
        {!workers.length && <Text style={styles.none}>尚未添加参与人员，可以稍后再加</Text>}
      </ListSection>
    </ScrollView>
  );
}

const isAmong = (workers: readonly WorkerRecord[], { baseId }: WorkerRecord) =>
  workers.some((one) => one.baseId === baseId);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  none: { paddingHorizontal: spaces.m, paddingBottom: spaces.m, color: noteColor },
});
