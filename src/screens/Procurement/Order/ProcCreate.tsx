import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { MarkedField } from '~/components/form/MarkedField';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { SectionGap } from '~/components/layout/Dividers';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { OptionSelectRow } from './OptionSelectRow';
import { orderFields } from './orderFields';
import { buildOrder, faultOfOrder } from './orderRules';
import type { ProcCreateParams } from './routes';
import { firstMaterialName, placeless } from './shared/documentRules';
import { useDocumentProject } from './shared/useDocumentProject';
import { hasTaxRate, Types } from './shared/vocabulary';

/** Writes a purchase order: from nothing, from a plan's materials or an appointed quote, or over an earlier one. */
export default function ProcCreate({ route: { key, params } }: ScreenProps<'ProcCreate'>) {
  const { orderId, appointId, planId } = params;
  const stores = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (orderId) return stores.procurementStore.fetchProcDetail({ id: orderId });
    return appointId ? stores.enquiryStore.fetchAppointInfo({ id: appointId }) : null;
  }, [orderId, appointId]);

  if (!isLoaded && (orderId || appointId)) return <LoadState loading={loading} onRefresh={reload} />;
  if (orderId && isEmptyRecord(data)) return <GoneView />;
  return <OrderForm key={`${orderId}-${appointId}-${planId}`} routeKey={key} record={data ?? NOTHING} {...params} />;
}

const NOTHING = {};

interface OrderFormProps extends ProcCreateParams {
  routeKey: string;
  record: Partial<PurchaseOrder>;
}

const OrderForm = observer(function OrderForm({ routeKey, record, ...params }: OrderFormProps) {
  const { orderId, planId, planName, arrivalDate, list, launchType, enquiryVisible, onRefresh } = params;
  const { procurementStore } = useStores();
  const { project, defaultInfo } = useDocumentProject(!orderId, record, params);
  const noteChange = useUnsavedWork();
  const handle = useRef<SchemaFormHandle>(null);
  const faults = useFaults(handle);
  const save = useSaving();
  const materialTotal = useRef<number>(undefined);
  const [type, setType] = useState(orderId ? Number(record.type) || undefined : undefined);
  const [invoiceType, setInvoiceType] = useState(record.invoiceType);
  const [supplierId, setSupplierId] = useState(record.supplierId ?? undefined);
  const [plan, setPlan] = useState<PurchasePlanChoice | undefined>(
    planId
      ? { orderId: planId, name: planName }
      : { orderId: record.purchasePlanId ?? undefined, name: record.purchasePlanName },
  );

  const initial = useMemo(() => {
    const { supplierId, supplierName, contactName, contactPhone } = record;
    return {
      ...record,
      arrivalDate: formatDate(record.arrivalDate ?? arrivalDate),
      supplierInfo: { supplierId, supplierName },
      contactInfo: { contactName, contactPhone },
      infoList: record.infoList && placeless(record.infoList),
      ...(list && {
        name: firstMaterialName(placeless(list)),
        infoList: placeless(list).map((row) => ({ ...row, purchasePlanId: row.purchasePlanId ?? planId })),
      }),
    };
  }, [record, list, planId, arrivalDate]);

  const fillIn = (_: unknown, changed: FormValues, all: FormValues) => {
    const form = handle.current?.form;
    // The total reckons itself, also as the form opens.
    if (!('totalPrice' in changed)) noteChange();
    if ('invoiceType' in changed) setInvoiceType(changed.invoiceType);
    if (changed.supplierInfo?.supplierId) {
      const contact = changed.supplierInfo.contactsInfo?.[0];
      setSupplierId(changed.supplierInfo.supplierId);
      form?.setFieldsValue({
        contactInfo: { contactName: contact?.contactUser ?? '', contactPhone: contact?.contactPhone ?? '' },
      });
    }
    const name = !all.name && firstMaterialName(changed.infoList);
    if (name) form?.setFieldsValue({ name });
  };

  const chooseType = (chosen: typeof type) => {
    noteChange();
    setType(chosen);
  };

  // Of a plan that was linked before, the picker knows only the id.
  const linkPlan = (picked?: PurchasePlanChoice) => {
    setPlan((linked) => (picked && picked.orderId === linked?.orderId ? { ...linked, ...picked } : picked));
    if (picked?.arrivalDate) handle.current?.form.setFieldsValue({ arrivalDate: formatDate(`${picked.arrivalDate}`) });
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    return save({
      check: () => faults.mark(faultOfOrder(values, type)),
      question: '是否确认提交?',
      send: () =>
        procurementStore.fetchProcCreate(
          buildOrder(orderId ? record : defaultInfo, values, {
            ...project,
            type,
            id: orderId,
            purchasePlanId: plan?.orderId ?? planId,
            materialTotalPrice: materialTotal.current || record.materialTotal,
          }),
        ),
      needsAnswer: true,
      onSaved: onRefresh,
      next: (id) =>
        replaceScreen(routeKey, 'ProcDetail', {
          orderId: id as string,
          enquiryVisible,
          onRefresh,
          title: `${values.name}采购单`,
        }),
    });
  };

  const planOrderId = plan?.orderId;
  const fields = orderFields({
    orderId,
    projectId: project.projectId,
    supplierId,
    asksTaxRate: hasTaxRate(invoiceType),
    materials: {
      extraData: { launchType },
      selectedOrderId: planOrderId,
      onSelectOrder: linkPlan,
      onMaterialTotal: (total) => {
        materialTotal.current = total;
      },
      titleExtra:
        planOrderId && plan?.name ? (
          <Text numberOfLines={1} style={styles.linked}>
            已关联
            <Text
              style={styles.link}
              accessibilityRole="link"
              onPress={() => push('ProcurementPlanDetail', { orderId: planOrderId, onRefresh })}
            >{`${plan.name}采购计划单`}</Text>
          </Text>
        ) : undefined,
    },
  });

  return (
    <View style={styles.page}>
      <FormScrollView>
        <MarkedField refusal={!type && faults.of('type')}>
          <OptionSelectRow label="采购方式" required isSpace options={Types} value={type} onChange={chooseType} />
        </MarkedField>
        <SectionGap />
        <BorderedFrame style={styles.frame}>
          <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} onChange={fillIn} />
        </BorderedFrame>
      </FormScrollView>
      <FooterButton text="确认" onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  frame: { margin: spaces.edge },
  linked: { flexShrink: 1, marginLeft: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
  link: { fontSize: fontSizes.note, color: primaryColor },
});
