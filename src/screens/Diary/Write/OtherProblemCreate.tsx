import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import CheckListRow from '~/components/form/fields/CheckListRow';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { findingFields, problemFields } from '~/screens/Safety/shared/problemFields';
import { faultOfFinding } from '~/screens/Safety/shared/problemRules';
import { newBackgroundColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { editedProblem, problemValuesOf } from './problemRules';

const states = [
  { id: 0, title: '未整改' },
  { id: 1, title: '已整改' },
];

/** Those of an order, but that a diary has its project and its writer, and needs no deadline. */
const fieldsIn = (projectId?: string) => [
  ...findingFields('问题描述'),
  ...problemFields({ projectId, needsRectifier: false })
    .filter(({ id }) => id !== 'project' && id !== 'inspectors')
    .map((field) => (field.id === 'expiryDate' ? { ...field, required: false } : field)),
  { id: 'status', label: '整改情况', component: CheckListRow, required: true, comConfig: { list: states } },
];

/** One problem of a diary, entered by hand. */
export default function OtherProblemCreate({ route }: ScreenProps<'OtherProblemCreate'>) {
  const { currentInfo, callBackInfo } = route.params;
  const { projectId } = useFormProject(route.params);
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const fields = useMemo(() => fieldsIn(projectId), [projectId]);
  const start = useMemo(() => problemValuesOf(currentInfo), [currentInfo]);

  const confirm = async () => {
    const values = (await handle.current?.submit()) ?? {};
    const fault = faultOfFinding(values);
    if (fault) refuse(fault);
    callBackInfo(editedProblem(currentInfo, values));
    closeScreen(route.key);
  };
  return (
    <View style={styles.page}>
      <SchemaForm ref={handle} hasScroll showError formItems={fields} data={start} onChange={noteChange} />
      <FooterButton text="确定" onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
