import equal from 'fast-deep-equal';
import { useMemo, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { closeScreen, replaceScreen, setRouteParams } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { namedRows } from '~/screens/Material/shared/rows';
import { confirmLeaving } from '~/screens/Receiving/shared/confirmLeaving';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialReceiptRecord, ReceivedSupplier } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { sumOf } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { isSameId } from '~/utils/ids';
import { overlaid } from '~/utils/objects';
import { formFields, NAME_LENGTH } from './receiptFields';
import { faultOfReceipt, titleOf, toReceipt, totalsOf, valuesOfOrder, valuesOfReceipt } from './receiptForm';

type Props = ScreenProps<'MaterialReceiveCreate'>;

/** Records a delivery, against an order or by hand, or edits a recorded one. */
export default function MaterialReceiveCreate(props: Props) {
  const { receivingMaterialStore, callMaterialStore, root } = useStores();
  const { orderId, receiptOrderId } = props.route.params;

  const loadValues = async (): Promise<FormValues | null> => {
    if (receiptOrderId) {
      const receipt = await receivingMaterialStore.fetchReceiveDetail({ receiptOrderId });
      return receipt && !isEmptyRecord(receipt) ? valuesOfReceipt(receipt) : null;
    }
    if (!orderId) return {};
    const order = await callMaterialStore.fetchCalledDetail({ orderId });
    return order && !isEmptyRecord(order) ? valuesOfOrder(order) : null;
  };
  const load = async (): Promise<FormValues | null> => {
    const values = await loadValues();
    // As the first screen it opens before the host has said who is signed in.
    await root.getUserId();
    const signerInfo = [{ userId: root.userId, orgName: root.orgName }];
    const dateUserInfo = { signTime: formatDate(new Date()), signerInfo };
    return values && overlaid({ dateUserInfo }, values);
  };
  const { data, loading, reload } = useLoaded(load, [orderId, receiptOrderId]);
  const project = useFormProject(data);

  if (!data) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return <ReceiptForm {...props} project={project} start={data} />;
}

interface ReceiptFormProps extends Props {
  project: FormProject;
  start: FormValues;
}

function ReceiptForm({ navigation, route: { key, params }, project, start }: ReceiptFormProps) {
  const { receivingMaterialStore: store } = useStores();
  const { orderId, receiptOrderId, onRefresh } = params;
  const { projectId, projectName } = project;
  const [{ supplierId, supplierName }, setSupplier] = useState<ReceivedSupplier>(start.supplierInfo ?? {});
  const [isRule, setRule] = useState(false);
  const totals = useRef(totalsOf(start));
  /** The amount as it follows from the totals. What is typed is a text, and never the same. */
  const reckoned = useRef(Number(start.deliverOrderAmount) === sumOf(totals.current) && start.deliverOrderAmount);
  const handle = useRef<SchemaFormHandle>(null);
  const isChanged = useRef(false);
  useLeaveGuard(() => confirmLeaving(isChanged.current));
  const faults = useFaults(handle);
  const save = useSaving();
  const fields = useMemo(
    () => formFields({ projectId, orderId, receiptOrderId, supplierId, supplierName, isRule }),
    [projectId, orderId, receiptOrderId, supplierId, supplierName, isRule],
  );

  /** A reckoned amount goes with the materials, a typed one stays. */
  const withoutMaterials = (all: FormValues): FormValues => {
    const itemInfoList: MaterialRow[] = [];
    totals.current = totalsOf({ ...all, itemInfoList });
    if (all.deliverOrderAmount !== reckoned.current) return { itemInfoList };
    reckoned.current = sumOf(totals.current) || undefined;
    return { itemInfoList, deliverOrderAmount: reckoned.current };
  };
  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    const form = handle.current?.form;
    if (!firstReports.isRunning()) isChanged.current = true;
    if (changed.supplierInfo) {
      setSupplier(changed.supplierInfo);
      // The field has asked whether the materials may go.
      if (isRule) form?.setFieldsValue(withoutMaterials(all));
    }
    if ('itemInfoList' in changed) {
      const [first] = namedRows(all.itemInfoList);
      setRule(Boolean(first));
      if (first && !all.name) form?.setFieldsValue({ name: first.materialName?.slice(0, NAME_LENGTH) });
    }
    const now = totalsOf(form?.getFieldsValue() ?? all);
    if (equal(now, totals.current)) return;
    totals.current = now;
    if (!sumOf(now)) return;
    reckoned.current = sumOf(now);
    form?.setFieldsValue({ deliverOrderAmount: reckoned.current });
  };

  const isAboveDetail = () => {
    const { routes } = navigation.getState();
    const below = routes[routes.findIndex((route) => route.key === key) - 1];
    const shown = below?.name === 'MaterialReceiveDetail' && (below.params as MaterialReceiptRecord).receiptOrderId;
    return Boolean(receiptOrderId) && isSameId(shown, receiptOrderId);
  };
  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    return save({
      check: () => faults.mark(faultOfReceipt(values)),
      question: '是否确认提交?',
      send() {
        const receipt = toReceipt(values, { projectId, projectName, calledOrderId: orderId, receiptOrderId });
        return receiptOrderId ? store.fetchReceiveUpdate(receipt) : store.fetchReceiveCreate(receipt);
      },
      needsAnswer: true,
      onSaved: onRefresh,
      next(id) {
        const saved = { receiptOrderId: id as string, title: titleOf(values.name) };
        if (!isAboveDetail()) return replaceScreen(key, 'MaterialReceiveDetail', { ...saved, onRefresh });
        setRouteParams('MaterialReceiveDetail', saved);
        closeScreen(key);
      },
    });
  };

  return (
    <>
      <SchemaForm ref={handle} hasScroll noMargin formItems={fields} data={start} onChange={follow} />
      <FooterButton text="确认" onPress={submit} />
    </>
  );
}
