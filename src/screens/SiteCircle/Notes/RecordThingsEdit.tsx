import { useEffect, useMemo, useRef } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import DateSelectField from '~/components/form/fields/DateSelectField';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import TextareaField from '~/components/form/fields/TextareaField';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { backTo, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getNotepadDetail, type NotepadEntry } from '~/services/SiteCircle/notepad';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { reminderFields } from './reminderFields';
import { hasPassed, onceAt } from './reminders';

const noteFields = (): FormFieldSchema[] => [
  {
    dataKey: 'localContent',
    label: '事件描述',
    component: TextareaField,
    // One of text and pictures will do, so the form has no rule for it.
    comConfig: { placeholder: '请输入事件描述', required: true },
  },
  {
    dataKey: 'localPhotos',
    component: PictureUploadField,
    comConfig: { imageSize: 76, extraStyle: { paddingBottom: spaces.edge } },
  },
  {
    dataKey: 'completeDate',
    label: '完成日期',
    group: true,
    component: DateSelectField,
    comConfig: {
      placeholder: '请选择',
      info: '选择完成日期后，为你同步到待办',
      minDate: getToday(),
    },
  },
  ...reminderFields(),
];

/** Writes a note, or changes it as the service has it now. */
export default function RecordThingsEdit({ route }: ScreenProps<'RecordThingsEdit'>) {
  const { id, data } = route.params;
  const { data: note, isLoaded, loading, reload } = useLoaded(async () => (id ? getNotepadDetail(id) : null), id);
  if (id && (!isLoaded || isEmptyRecord(note))) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(note)} />;
  }
  return <NoteForm routeKey={route.key} note={note ?? undefined} data={note ?? data} />;
}

interface NoteFormProps {
  routeKey: string;
  /** Missing for a new one. */
  note?: NotepadEntry;
  data?: Partial<NotepadEntry>;
}

function NoteForm({ routeKey, note, data }: NoteFormProps) {
  const { recordThingsStore } = useStores();
  const form = useRef<SchemaFormHandle>(null);
  const fields = useMemo(noteFields, []);
  const changed = useUnsavedWork();
  const save = useSaving();
  // The camera keeps no photo that it has handed over.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
  useEffect(() => {
    if (!note && data?.localPhotos?.length) changed();
  }, []);

  const submit = async () => {
    const values = (await form.current?.submit('请检查表单内容')) ?? {};
    await save<unknown>({
      check: () => faultOf(values, note),
      send: () => (note ? recordThingsStore.editNotepad({ ...note, ...values }) : recordThingsStore.addNotepad(values)),
      done: note ? '修改成功' : '添加成功',
      next: () => {
        if (!backTo('RecordThingsIndex')) replaceScreen(routeKey, 'RecordThingsIndex');
      },
    });
  };

  return (
    <>
      <SchemaForm ref={form} hasScroll showError formItems={fields} data={data} onChange={changed} />
      <FooterButton text="提交" onPress={submit} />
    </>
  );
}

function faultOf(values: FormValues, before: Partial<NotepadEntry> = {}) {
  const { localContent, localPhotos, remindStatus, completeDate } = values;
  if (!localContent?.trim() && !localPhotos?.length) return '事件描述或者图片必须填一项';
  if (remindStatus && !completeDate) return '设置提醒请设置完成时间';
  // One that an earlier note has had already stays with it.
  if (remindStatus && hasPassed(values) && onceAt(values) !== onceAt(before)) return '提醒时间已过，请重新选择';
}
