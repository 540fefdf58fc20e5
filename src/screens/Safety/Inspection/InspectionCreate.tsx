import equal from 'fast-deep-equal';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import CheckListRow from '~/components/form/fields/CheckListRow';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { findingFields, problemFields, projectField } from '~/screens/Safety/shared/problemFields';
import { useInspector } from '~/screens/Safety/shared/useInspector';
import { elsewhere, useProblemProject } from '~/screens/Safety/shared/useProblemProject';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, primaryColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { buildInspection, faultOfFinding, resultType, startOf } from './inspectionRules';

/** Records one patrol over a site: all is well, or somebody has to put something right. */
export default function InspectionCreate({ route }: ScreenProps<'InspectionCreate'>) {
  const { syncData, isSelectProject, onRefresh } = route.params;
  const { inspectionStore } = useStores();
  const current = useFormProject(syncData);
  const canChooseProject = isSelectProject || !current.projectId;
  const [project] = useState(() =>
    (syncData?.projectId || !canChooseProject) && current.projectId
      ? { id: current.projectId, title: current.projectName ?? '' }
      : undefined,
  );
  const handle = useRef<SchemaFormHandle>(null);
  const [projectId, followProject] = useProblemProject(handle, project?.id);
  const me = useInspector();
  const initial = useMemo(() => {
    const inspectors = syncData?.projectId && syncData.inspectors?.length ? syncData.inspectors : me;
    return { ...startOf(syncData), ...(projectId !== project?.id && elsewhere), project, inspectors };
  }, [syncData, project, projectId, me]);
  const [result, setResult] = useState(initial.result);

  const fields = useMemo(
    () => [
      ...findingFields('任务描述'),
      {
        id: 'result',
        label: '巡检结果',
        component: CheckListRow,
        required: true,
        comConfig: { list: resultType },
      },
      ...(result === 0
        ? problemFields({ projectId, canChooseProject, needsRectifier: canChooseProject || !syncData })
        : current.projectId
          ? []
          : [projectField()]),
    ],
    [result, projectId, canChooseProject, syncData, current],
  );

  // The camera keeps no photo that it has handed over.
  const isUnsent = useRef(Boolean(syncData?.photos?.length));
  useLeaveGuard(() => isUnsent.current && confirmLoss());
  const sent = useRef<object>(undefined);
  const [isDone, setDone] = useState(false);

  const submit = async () => {
    const values = (await handle.current?.submit()) ?? {};
    const fault = faultOfFinding(values);
    if (fault) refuse(fault);
    const inspection = buildInspection(syncData, values, current);
    if (!equal(inspection, sent.current)) {
      await inspectionStore.fetchInspectionAdd(inspection);
      sent.current = inspection;
      isUnsent.current = false;
      onRefresh?.();
    }
    setDone(true);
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
          if (!firstReports.isRunning()) isUnsent.current = true;
          if ('result' in changed) setResult(changed.result);
          followProject(changed);
        }}
      />
      <FooterButton text="提交" onPress={submit} />
      <ConfirmDialog
        visible={isDone}
        title="提交成功"
        content="巡检记录已成功提交"
        leftText="结束巡检"
        rightText="继续巡检"
        rightTextStyle={{ color: primaryColor }}
        checkBackgroundAway={false}
        onClose={() => setDone(false)}
        onLeftClick={() => closeScreen(route.key)}
        onRightClick={() => replaceScreen(route.key, 'InspectionCreate', {})}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
