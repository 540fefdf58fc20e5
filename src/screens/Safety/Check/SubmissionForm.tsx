import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { FormObject } from '~/components/form/FormObject';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import type { SafetyCheckTask } from '~/services/Safety/safety';
import { newBackgroundColor } from '~/theme/colors';
import { CheckItemSummary } from './CheckItemSummary';

interface SubmissionFormProps {
  topInfo?: SafetyCheckTask;
  fields: readonly FormFieldSchema[];
  data?: { urls?: readonly unknown[]; rectifyTime?: unknown };
  button: string;
  send: (values: FormValues) => Promise<unknown>;
  onChange?: (changed: FormValues, form: FormObject) => void;
  onRefresh?: () => unknown;
  next?: () => unknown;
}

/** What somebody has found in a check, from typing it to sending it. */
export function SubmissionForm({
  topInfo,
  fields,
  data,
  button,
  send,
  onChange,
  onRefresh,
  next,
}: SubmissionFormProps) {
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const save = useSaving();
  // The camera keeps no photo that it has handed over.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
  useEffect(() => {
    if (data?.urls?.length) noteChange();
  }, []);
  const submit = async () => {
    const values = (await handle.current?.submit()) ?? {};
    await save({ send: () => send(values), done: '提交成功', onSaved: () => onRefresh?.(), next });
  };
  return (
    <View style={styles.page}>
      <FormScrollView>
        {topInfo && <CheckItemSummary value={topInfo} />}
        <SchemaForm
          ref={handle}
          formItems={fields}
          data={data}
          onChange={(_, changed) => {
            noteChange();
            if (handle.current) onChange?.(changed, handle.current.form);
          }}
        />
      </FormScrollView>
      <FooterButton text={button} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
