import { useMemo, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';

import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import type { ContactSheet } from '~/services/Contract/contactSheet';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { overlaid } from '~/utils/objects';
import { faultOfAdjustments, newSheetItems, statusChangeItems } from './formItems';
import { useSheetApprovers } from './useSheetApprovers';

type Props = ScreenProps<'ContactCreate'>;

const defaults = { costAdjust: 0, durationAdjust: 0, status: 1 };

export default function ContactCreate({ route }: Props) {
  const { id } = route.params;
  const stores = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (!id) return { ...defaults };
    const sheet = await stores.contactStore.fetchContactDetail({ id });
    return isEmptyRecord(sheet) ? undefined : overlaid(defaults, sheet);
  }, id);
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      {isLoaded && data ? (
        <SheetForm route={route} sheet={data} />
      ) : (
        <LoadState loading={loading} onRefresh={reload} isGone />
      )}
    </>
  );
}

function SheetForm({ route, sheet }: Pick<Props, 'route'> & { sheet: ContactSheet }) {
  const { id, onRefresh } = route.params;
  const { contactStore } = useStores();
  const project = useFormProject(sheet);
  const formRef = useRef<SchemaFormHandle>(null);
  const draftRef = useRef<DraftBoxHandle>(null);
  const [values, setValues] = useState<FormValues>();
  const [chosenStatus, setChosenStatus] = useState<number>();
  const [draft, setDraft] = useState<{ data: FormValues; count: number }>({ data: sheet, count: 0 });
  const approvers = useSheetApprovers(project, values);

  const hasCost = Boolean(values?.costAdjust);
  const hasDuration = Boolean(values?.durationAdjust);
  const needsFile = chosenStatus === 3;
  const formItems = useMemo(
    () => (id ? statusChangeItems(sheet, needsFile, setChosenStatus) : newSheetItems(hasCost, hasDuration)),
    [id, sheet, needsFile, hasCost, hasDuration],
  );

  const noteChange = useUnsavedWork();
  const here = useHere();
  const save = useSaving();
  const change = (all: FormValues) => {
    // A new sheet is kept as a draft.
    if (id) noteChange();
    setValues(all);
    draftRef.current?.onChange({ ...all, ...project });
  };
  const takeDraft = (kept: FormValues) => {
    setValues(kept);
    setDraft({ data: { ...sheet, ...kept }, count: draft.count + 1 });
  };
  const send = async () => {
    const sent = await (formRef.current as SchemaFormHandle).submit();
    const problem = faultOfAdjustments(sent);
    if (problem) refuse(problem);
    // A change of status starts no approval, so it waits for none.
    const approver = id ? approvers.approverList : (await here(approvers.forSubmit())).approver;
    await save({
      question: '是否确认提交?',
      send: () =>
        contactStore.commitContact({
          ...sent,
          ...project,
          id,
          accessories: sent.accessories ?? [],
          approver: approver.length ? approver : undefined,
        }),
      done: '联系单新增成功',
      onSaved: () => onRefresh?.(),
    });
  };

  return (
    <>
      <FormScrollView>
        <SchemaForm
          key={draft.count}
          ref={formRef}
          formItems={formItems}
          data={draft.data}
          showError
          onChange={(_, __, all) => change(all)}
        />
        {!id && <ApproversCard approvers={approvers} label="审批流程" required project={project} />}
      </FormScrollView>
      <FooterButton
        text="提交"
        onPress={send}
        hasDraft={!id}
        draftRef={draftRef}
        draftConfig={{ formType: 'CONTACT_APPLY', projectId: project.projectId, onSelect: takeDraft }}
      />
    </>
  );
}
