import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import equal from 'fast-deep-equal';
import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { LoadFailure } from '~/components/states/LoadFailure';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { backTo, closeScreen, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { kindOfRoute, type StockKind, selectionRouteOf, stockDirections } from '~/screens/Stock/shared/kinds';
import type { StockDocument } from '~/services/Stock/stock';
import type { StockDraft } from '~/stores/Stock/StockDraft';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { refuse, Toast } from '~/utils/feedback';
import { faultOfRows, stockFieldsOf, toPendingDocument, toStockBody, withOwnWarehouse } from './documentRules';
import type { StockFormRoute } from './routes';
import { choicesBelow } from './screensBelow';
import { useStockApproval } from './useStockApproval';
import { useDraftGuard, useStockDraft } from './useStockDraft';

/** The form of every kind of stock document. */
export default function StockDocumentForm({ route: { key, name, params } }: ScreenProps<StockFormRoute>) {
  const kind = kindOfRoute(name);
  const store = useStores()[kind.way.store];
  const { id, approveData, draft } = params;
  const { data, isLoaded, loading, reload } = useLoaded(async () => (id ? store.fetchDetail(id) : undefined), id);
  const project = useFormProject(draft?.project, data);
  if (!id) return <DocumentEditor screenKey={key} kind={kind} given={draft} saved={approveData} />;
  if (!isLoaded || isEmptyRecord(data)) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return <DocumentEditor screenKey={key} kind={kind} saved={{ ...data, ...project, id }} />;
}

interface DocumentEditorProps {
  screenKey: string;
  kind: StockKind;
  given?: StockDraft;
  saved?: StockDocument;
}

const DocumentEditor = observer(function DocumentEditor({ screenKey, kind, given, saved }: DocumentEditorProps) {
  const { way, type } = kind;
  const { warehouseStore, [way.store]: store } = useStores();
  const form = useRef<SchemaFormHandle>(null);
  const draft = useStockDraft(kind, given, saved, () => (saved ? toPendingDocument(kind, saved) : {}));
  const { project } = draft;
  const { projectId } = project;
  useDraftGuard(draft);
  const [opening] = useState(() => ({ ...draft.document, date: draft.document.date ?? formatDate(new Date()) }));

  // The selection above changes the rows while the form stays open.
  const { rows } = draft;
  useShownAgain(() => {
    if (!equal(rows, form.current?.form.getFieldValue('itemList') ?? []))
      form.current?.form.setFieldsValue({ itemList: rows });
  });

  const warehouses = useLoaded(
    async () => (way === stockDirections.in ? warehouseStore.fetchStockOptions(project) : []),
    projectId,
  );
  const options = useMemo(() => withOwnWarehouse(warehouses.data, opening), [warehouses.data, opening]);
  const { width: screenWidth } = useScreenSize();
  const fields = useMemo(
    () =>
      stockFieldsOf(kind, {
        screenWidth,
        projectId,
        warehouses: options,
        onSelect: () => push(selectionRouteOf(kind), { draft }),
      }),
    [kind, screenWidth, projectId, options, draft],
  );

  const [values, setValues] = useState<FormValues>();
  const approval = useStockApproval(kind, project, values);
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const save = useSaving();

  const submit = () => {
    let filled: FormValues;
    let need: Awaited<ReturnType<typeof approval.ask>>;
    let approver: Awaited<ReturnType<typeof approval.approverFor>>;
    return save({
      async check() {
        filled = (await form.current?.submit()) ?? {};
        const fault = faultOfRows(kind, filled.itemList);
        if (!fault) need = await approval.ask();
        return fault;
      },
      question: '是否确认提交?',
      send: async () => {
        approver = await approval.approverFor(need);
        const body = toStockBody(kind, filled, options, opening);
        const booked = await store.register(type, { ...body, ...project, ...need, approver });
        return booked ?? refuse(`未能确认${way.word}结果，请先查看${way.word}记录`);
      },
      onSaved: () => {
        draft.clear();
        if (approver) Toast.show(`${way.word}成功，请关注您的审批详情`);
      },
      next: ({ id }) => {
        if (!approver) return replaceScreen(screenKey, kind.result, { id, edit: opening.id ? 0 : 1 });
        if (backTo(way.records)) return;
        const chosen = choicesBelow(navigation, screenKey, kind);
        replaceScreen(screenKey, way.records);
        // The way back from the records must not end at the selection, which is empty now.
        if (chosen.length) closeScreen(chosen[0].key, chosen.at(-1)?.key);
      },
    });
  };

  return (
    <>
      <SchemaForm
        ref={form}
        hasScroll
        formItems={fields}
        data={opening}
        onChange={(_, changed, all) => {
          if (!firstReports.isRunning()) draft.isChanged = true;
          draft.merge(Object.fromEntries(Object.keys(changed).map((field) => [field, all[field]])));
          setValues(all);
        }}
      >
        <LoadFailure of={warehouses} />
        {approval.isNeeded && (
          <ApproversCard required label="审批流程" approvers={approval.approvers} project={project} />
        )}
      </SchemaForm>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
});
