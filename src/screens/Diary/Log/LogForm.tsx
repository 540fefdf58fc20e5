/*
 * Edits a log's fields in a schema form and sends them as a new log or a change. The day and
 * starting values are fixed at mount; from then on the form holds the input, and the screen reads
 * it through a ref on submit. Day, project and recorder are added to the values just before
 * sending.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ConstructionLogEntry, SiteWeather } from '~/services/Diary/constructionLog';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { dayOf, logFields, startOf } from './logForm';

interface LogFormProps extends Pick<ScreenProps<'DiaryCreateOrEditOld'>, 'route' | 'navigation'> {
  /** Current as the screen opened, unless it was opened for another; a log knows its own. */
  project: FormProject;
  /** The log that is changed, or what is known of a new one. */
  known: ConstructionLogEntry | SiteWeather;
}

export function LogForm({ route, navigation, project, known }: LogFormProps) {
  const { date, isEdit, id, callback } = route.params;
  const { diaryStore, userId, orgName, username } = useStores();
  // Known data counts as a log only when editing; for a new one it may be mere weather and says
  // nothing of project or day.
  const log: ConstructionLogEntry | undefined = isEdit ? known : undefined;
  // A log's own project wins over the one passed in, so a change doesn't move it elsewhere.
  const projectId = log?.projectId || project.projectId;
  const [day] = useState(() => dayOf(log, date));
  // Computed once, so a later render, say after a store change, doesn't replace what the user has
  // typed.
  const [initial] = useState(() => startOf(known, day, orgName || username));
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const save = useSaving();
  const [, run] = useRunning();

  const submit = async () => {
    const values = await handle.current?.submit('请完善表单信息');
    // Later spreads win: a form value with the same name as a day field, projectId or recorderId
    // is overridden. The recorder is the current user, for edits too.
    const entry = { ...values, ...day, projectId, recorderId: userId, avatar: 'avatar' };
    // Only a change carries the id. The route's callback is passed as onSaved, which lets the
    // opening screen refresh.
    await save({
      send: () => (isEdit ? diaryStore.fetchDiaryEdit({ ...entry, id }) : diaryStore.fetchDiaryCreate(entry)),
      done: isEdit ? '修改成功' : '提交成功',
      onSaved: callback,
    });
  };

  return (
    <View style={styles.page}>
      <SchemaForm ref={handle} hasScroll showError formItems={logFields} data={initial} onChange={noteChange} />
      <TwoButtonBar
        leftText="取消"
        rightText="提交"
        leftProps={{ light: true, primary: false }}
        onLeft={() => onBack(navigation)}
        onRight={() => run(submit)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
