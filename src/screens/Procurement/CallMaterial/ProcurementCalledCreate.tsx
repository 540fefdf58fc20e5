import { observer } from 'mobx-react-lite';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { closeScreen, replaceScreen, setRouteParams } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { makeEmptyRow, namedRows } from '~/screens/Material/shared/rows';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { faultOfOrder, fieldsFor, NAME_LENGTH, titleOf, toFormValues, toOrder } from './orderForm';

type Props = ScreenProps<'ProcurementCalledCreate'>;

/** Calls material from a supplier, or changes an order that waits for its delivery. */
export default function ProcurementCalledCreate(props: Props) {
  const { callMaterialStore: store } = useStores();
  const { orderId } = props.route.params;
  const { projectId } = useFormProject();
  const { data, isLoaded, loading, reload } = useLoaded<CallOrder | null>(
    () => (orderId ? store.fetchCalledDetail({ orderId }) : store.fetchCallDefaultValue({ projectId })),
    orderId,
  );

  if (orderId && !isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (orderId && !data) return <GoneView />;
  // A new order can be written without the proposed address.
  return (
    <Form key={orderId} {...props} order={data ?? {}}>
      <RetryLine loading={failureOf(loading)} onRetry={reload} />
    </Form>
  );
}

const Form = observer(function Form({
  navigation,
  route: { key, params },
  order,
  children,
}: Props & { order: CallOrder; children: ReactNode }) {
  const { callMaterialStore: store } = useStores();
  const { orderId, onRefresh } = params;
  const project = useFormProject(order);
  const { projectId } = project;
  const handle = useRef<SchemaFormHandle>(null);
  const isChanged = useRef(false);
  const [supplier, setSupplier] = useState({ supplierId: order.supplierId, supplierName: order.supplierName });
  const [hasLines, setHasLines] = useState(namedRows(order.itemsList).length > 0);
  const fields = useMemo(
    () => fieldsFor({ projectId, orderId, hasLines, ...supplier }),
    [projectId, orderId, hasLines, supplier],
  );
  useLeaveGuard(() => isChanged.current && (orderId ? confirmLoss('确定放弃本次修改？') : confirmLoss()));
  const faults = useFaults(handle);
  const save = useSaving();

  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    const form = handle.current?.form;
    if (!firstReports.isRunning()) isChanged.current = true;

    const lines = namedRows(all.itemsList);
    setHasLines(lines.length > 0);
    if (changed.itemsList && lines.length && !all.callOrderName) {
      form?.setFieldsValue({ callOrderName: lines[0].materialName?.slice(0, NAME_LENGTH) });
    }

    const picked: SupplierRecord | undefined = changed.supplierInfo;
    if (!picked?.supplierId || picked.supplierId === supplier.supplierId) return;
    const main = picked.contactsInfo?.[0];
    setSupplier({ supplierId: picked.supplierId, supplierName: picked.supplierName });
    form?.setFieldsValue({
      contactInfo: { supplierContact: main?.contactUser ?? '', supplierPhone: main?.contactPhone ?? '' },
      itemsList: [makeEmptyRow()],
    });
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    return save({
      check: () => faults.mark(faultOfOrder(values)),
      question: `是否确认${orderId ? '修改' : '提交'}?`,
      send: () => store.fetchMaterialCall(toOrder(values, project, orderId)),
      needsAnswer: true,
      onSaved: () => orderId && onRefresh?.(),
      next(savedId) {
        const detail = { orderId: savedId as string, title: titleOf(values), status: 1 };
        const { routes } = navigation.getState();
        const below = routes[routes.findIndex((route) => route.key === key) - 1];
        if (!orderId || below?.name !== 'ProcurementCalledDetail')
          return replaceScreen(key, 'ProcurementCalledDetail', detail);
        // Merged, so that the detail keeps what its own opener gave it.
        setRouteParams('ProcurementCalledDetail', detail);
        closeScreen(key);
      },
    });
  };

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <FormScrollView style={styles.page}>
        {children}
        <BorderedFrame style={styles.frame}>
          <SchemaForm
            ref={handle}
            noMargin
            enableCard={false}
            formItems={fields}
            data={toFormValues(order)}
            onChange={follow}
          />
        </BorderedFrame>
      </FormScrollView>
      <FooterButton text="确认" onPress={submit} />
    </>
  );
});

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor }, frame: { margin: spaces.s } });
