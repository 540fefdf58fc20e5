import { useNavigation } from '@react-navigation/native';
import equal from 'fast-deep-equal';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { kindOfRoute, type StockKind, stockDirections } from '~/screens/Stock/shared/kinds';
import type { StockDocument } from '~/services/warehouse';
import type { PendingDocument } from '~/stores/StockFlowStore';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { faultOfRows, stockFieldsOf, toPendingDocument, toStockBody } from './documentRules';
import type { StockFormRoute } from './routes';
import { useStockApproval } from './useStockApproval';

/** The form of every kind of stock document. */
export default function StockDocumentForm({ route: { key, name, params } }: ScreenProps<StockFormRoute>) {
  const kind = kindOfRoute(name);
  const store = useStores()[kind.way.store];
  const { id, approveData } = params;
  const { data, loading, reload } = useLoaded(async () => (id ? store.fetchDetail(id) : undefined), id);
  if (!id) return <DocumentEditor screenKey={key} kind={kind} saved={approveData} />;
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => <DocumentEditor screenKey={key} kind={kind} saved={{ ...data, id }} />}
    </LoadState>
  );
}

const DocumentEditor = observer(function DocumentEditor({
  screenKey,
  kind,
  saved,
}: {
  screenKey: string;
  kind: StockKind;
  saved?: StockDocument;
}) {
  const { way, type } = kind;
  const { warehouseStore, [way.store]: store } = useStores();
  const project = useFormProject(saved);
  const form = useRef<SchemaFormHandle>(null);
  const [opening] = useState((): PendingDocument => {
    const document = saved ? toPendingDocument(kind, saved) : store.documentOf(type);
    return { ...document, date: document.date ?? formatDate(new Date()) };
  });
  useLayoutEffect(() => store.begin(type, opening), [store, type, opening]);
  // A selection below would take over a saved document's rows and id, and its booking would overwrite that document.
  const navigation = useNavigation();
  const isSaved = Boolean(saved);
  useEffect(() => {
    if (isSaved) return navigation.addListener('beforeRemove', () => store.begin());
  }, [navigation, store, isSaved]);

  // The selection above changes the rows while the form stays open.
  const rows = store.cartOf(type);
  useShownAgain(() => {
    if (!equal(rows, form.current?.form.getFieldValue('itemList') ?? []))
      form.current?.form.setFieldsValue({ itemList: rows });
  });

  const warehouses = useLoaded(
    async () => (way === stockDirections.in ? warehouseStore.fetchStockOptions(project) : []),
    project.projectId,
  );
  const fields = useMemo(() => stockFieldsOf(kind, warehouses.data), [kind, warehouses.data]);

  const [values, setValues] = useState<FormValues>();
  const noteChange = useUnsavedWork();
  const approval = useStockApproval(kind, project, values);

  const submit = async () => {
    const filled = await form.current?.submit();
    if (!filled) return;
    const fault = faultOfRows(kind, filled.itemList);
    if (fault) return Toast.show(fault);
    const need = await approval.ask();
    await confirm('是否确认提交?');
    const approver = await approval.approverFor(need);
    const body = toStockBody(kind, filled, warehouses.data ?? [], opening);
    const booked = await store.register(type, { ...body, ...project, ...need, approver });
    if (!booked) return Toast.show(`未能确认${way.word}结果，请先查看${way.word}记录`);
    if (!approver) return replaceScreen(screenKey, kind.result, { id: booked.id, edit: opening.id ? 0 : 1 });
    Toast.show(`${way.word}成功，请关注您的审批详情`);
    replaceScreen(screenKey, way.records);
  };

  return (
    <>
      <SchemaForm
        ref={form}
        hasScroll
        formItems={fields}
        data={opening}
        onChange={(_, changed, all) => {
          noteChange();
          store.merge(type, Object.fromEntries(Object.keys(changed).map((field) => [field, all[field]])));
          setValues(all);
        }}
      >
        {failureOf(warehouses.loading) && <RetryLine loading={warehouses.loading} onRetry={warehouses.reload} />}
        {approval.isNeeded && (
          <ApproversCard required label="审批流程" approvers={approval.approvers} project={project} />
        )}
      </SchemaForm>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
});
