import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { pickerType } from '~/components/pickers/picker';
import type { SafetyCheckItem } from '~/services/Safety/safety';
import { newBackgroundColor } from '~/theme/colors';
import { refuse, Toast } from '~/utils/feedback';
import { Block } from './Block';
import { advanceDays, cycleText, cycleTypes, keptAdvance } from './cycles';

interface ItemFormProps {
  start?: SafetyCheckItem;
  isNew?: boolean;
  button: string;
  onSave: (item: SafetyCheckItem) => void;
  onDelete?: () => void;
}

/** What is checked, how often, and how long before people are reminded. */
export function ItemForm({ start = {}, isNew, button, onSave, onDelete }: ItemFormProps) {
  const [item, setItem] = useState(start);
  const noteChange = useUnsavedWork();
  const { name, cycle, advance, remark } = item;
  const change = (fields: SafetyCheckItem) => {
    noteChange();
    setItem((before) => ({ ...before, ...fields }));
  };

  const chooseCycle = async () => {
    const picked = await pickerType({
      pickerData: cycleTypes,
      selectedValue: cycleTypes.find(({ value }) => value === cycle),
    }).catch(() => undefined);
    if (picked) change({ cycle: picked.value, advance: keptAdvance(picked.value, advance) });
  };
  const chooseAdvance = async () => {
    if (!cycleText(cycle)) return Toast.show('请指定检查周期后再选择');
    const days = advanceDays(cycle);
    const picked = await pickerType({
      pickerData: days,
      selectedValue: days.find(({ value }) => value === advance),
    }).catch(() => undefined);
    if (picked) change({ advance: picked.value });
  };
  const save = () => {
    const reminder = keptAdvance(cycle, advance);
    if (!name?.trim() || !cycleText(cycle) || (cycle !== 1 && !reminder)) refuse('请填写完整内容');
    onSave({ ...item, advance: reminder });
  };

  return (
    <View style={styles.page}>
      <FormScrollView>
        <Block>
          <InputRow
            label="检查名称"
            placeholder="请输入"
            maxLength={100}
            autoFocus={isNew}
            value={name}
            onChange={(text) => change({ name: String(text ?? '') })}
          />
          <FieldRow label="检查周期" placeholder="天数选择" hasArrow value={cycleText(cycle)} onPress={chooseCycle} />
          {cycle !== 1 && (
            <FieldRow
              label="提前提醒"
              placeholder="天数选择"
              hasArrow
              value={keptAdvance(cycle, advance) && `${advance}天`}
              onPress={chooseAdvance}
            />
          )}
        </Block>
        <Block>
          <TextareaField
            label="检查说明"
            placeholder="请输入检查内容"
            maxNum={100}
            value={remark}
            onChange={(text) => change({ remark: text })}
          />
        </Block>
      </FormScrollView>
      <ActionBar
        actions={[!!onDelete && { text: '删除', isDanger: true, onPress: onDelete }, { text: button, onPress: save }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
});
