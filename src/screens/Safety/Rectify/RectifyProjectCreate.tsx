import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { findingFields, problemFields } from '~/screens/Safety/shared/problemFields';
import { faultOfFinding } from '~/screens/Safety/shared/problemRules';
import { useInspector } from '~/screens/Safety/shared/useInspector';
import { elsewhere, useProblemProject } from '~/screens/Safety/shared/useProblemProject';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { buildOrder, projectOfOrder, startValues } from './orderRules';

/** Raises an order to put a problem right: from nothing, from a photo or a note, or again from an earlier order. */
export default function RectifyProjectCreate({ route }: ScreenProps<'RectifyProjectCreate'>) {
  const { syncData, isSelectProject, onRefresh, doRefresh } = route.params;
  const { rectifyStore } = useStores();
  const current = useFormProject();
  const [project] = useState(() => projectOfOrder(syncData, current, isSelectProject));
  const handle = useRef<SchemaFormHandle>(null);
  const [projectId, followProject] = useProblemProject(handle, project?.id);
  const me = useInspector();
  const noteChange = useUnsavedWork();
  const save = useSaving();
  // The camera keeps no photo that it has handed over; notes and earlier orders do.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
  useEffect(() => {
    if (!syncData?.id && syncData?.photos?.length) noteChange();
  }, []);

  const initial = useMemo(
    () => ({
      ...startValues(syncData),
      ...(projectId !== project?.id && elsewhere),
      project,
      inspectors: syncData?.inspectors?.length ? syncData.inspectors : me,
    }),
    [syncData, project, projectId, me],
  );
  const fields = useMemo(
    () => [...findingFields('问题描述'), ...problemFields({ projectId, canChooseProject: !project })],
    [projectId, project],
  );

  const submit = async () => {
    const values = (await handle.current?.submit()) ?? {};
    await save({
      check: () => faultOfFinding(values),
      send: () => rectifyStore.fetchRectifyAdd(buildOrder(values)),
      done: '整改单已发起',
      onSaved: () => {
        onRefresh?.();
        doRefresh?.();
      },
    });
  };

  return (
    <View style={styles.page}>
      <SchemaForm
        ref={handle}
        hasScroll
        showError
        formItems={fields}
        data={initial}
        onChange={(_, changed) => {
          noteChange();
          followProject(changed);
        }}
      />
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
