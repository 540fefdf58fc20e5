import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { LoadFailure } from '~/components/states/LoadFailure';
import { failureOf } from '~/framework/loading';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { DiaryEntry } from '~/services/Diary/diary';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { DiaryTip } from './DiaryTip';
import { diaryFields } from './diaryFields';
import { buildEntry, startOf } from './diaryRules';
import { useDiaryDay } from './useDiaryDay';

interface DiaryFormProps {
  screen: ScreenProps<'DiaryCreateOrEdit'>['route'];
  /** The diary to change. */
  record?: DiaryEntry | null;
}

export function DiaryForm({ screen, record }: DiaryFormProps) {
  const { id, onRefresh } = screen.params;
  const { diaryStore } = useStores();
  const project = useFormProject(record, screen.params);
  const { projectId, projectName } = project;
  const handle = useRef<SchemaFormHandle>(null);
  const [start] = useState(() => {
    // A saved diary moves to no other day by itself.
    const today = record ? undefined : getToday();
    return startOf(record, { projectName, date: screen.params.date ?? today });
  });
  const day = useDiaryDay(handle, { projectId, date: start.headInfo.date, isSaved: Boolean(record) });
  const fields = useMemo(() => diaryFields({ id, date: day.date, ...project }), [id, day.date, project]);
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const submit = async () => {
    const values = (await handle.current?.submit()) ?? {};
    await save({
      check: () => (day.rows.loading === 1 ? '正在带入当天的人员和机械，请稍后再提交' : undefined),
      question: failureOf(day.rows.loading) && '当天“点人员点机械”的数据没有带入，确定提交吗？',
      send: () => diaryStore.commitDiaryRequest(buildEntry(record, values, { id, projectId })),
      needsAnswer: true,
      onSaved: () => onRefresh?.(values.headInfo.date),
      next: (saved) => saved && replaceScreen(screen.key, 'DiaryResult', { id: saved, onRefresh }),
    });
  };

  return (
    <View style={styles.page}>
      <DiaryTip projectId={projectId} />
      <LoadFailure of={day.rows} />
      <SchemaForm
        ref={handle}
        hasScroll
        showError
        formItems={fields}
        data={start}
        onChange={(_, { headInfo }, values) => {
          noteChange();
          if (headInfo?.date && headInfo.date !== day.date) day.moveTo(headInfo.date, values);
        }}
      />
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
