import { useMemo, useRef, useState } from 'react';
import { useFaults } from '~/components/form/faults';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import { headFields } from '~/screens/Procurement/Order/shared/documentFields';
import { firstMaterialName, namedLines } from '~/screens/Procurement/Order/shared/documentRules';
import { PlanLink } from '~/screens/Procurement/shared/PlanLink';
import type { EnquirySheet } from '~/services/Inquiry/enquirySheet';
import { MaterialBusinessType } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { plainCopy } from '~/utils/plainCopy';
import type { EnquirySheetRouteParams } from './routes';
import { faultOfSheet, forForm, fromPlan } from './rules';
import { FormPage } from './shared/FormPage';

const sheetFields = (materials: FormValues): FormFieldSchema[] => [
  ...headFields('询价单'),
  {
    dataKey: 'infoList',
    type: 'selectMaterialForm',
    label: '材料种类',
    comConfig: { isTable: true, businessType: MaterialBusinessType.INQUIRY_BUSINESS, ...materials },
  },
  {
    dataKey: 'needRemarks',
    type: 'textarea',
    label: '需方留言',
    comConfig: { isTable: true, placeholder: '请输入', maxLength: 200 },
  },
];

/** Writes an enquiry sheet: from nothing, from a plan's materials, or over an earlier one. */
export default function EnquiryCreate({ route: { key, params } }: ScreenProps<'EnquiryCreate'>) {
  const { orderId, planId } = params;
  const { enquiryStore } = useStores();
  const entered = useFormProject(params);
  const { projectId } = entered;
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (orderId) return enquiryStore.fetchEnquiryDetail({ id: orderId });
    // A sheet can be written without what the service proposes.
    const proposed = await enquiryStore.fetchDefaultInfo({ projectId }).catch(() => null);
    return { ...proposed, ...fromPlan(params) };
  }, [orderId, planId]);

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  return data ? <SheetForm routeKey={key} record={data} {...params} {...entered} /> : <GoneView />;
}

type SheetFormProps = EnquirySheetRouteParams['EnquiryCreate'] & { routeKey: string; record: EnquirySheet };

function SheetForm({ routeKey, record, orderId, projectId, launchType, onRefresh }: SheetFormProps) {
  const stores = useStores();
  const project = useFormProject(record, { projectId });
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const faults = useFaults(handle);
  const save = useSaving();
  const initial = useMemo(() => forForm(record), [record]);
  const [plan, setPlan] = useState({
    purchasePlanId: record.purchasePlanId,
    purchasePlanName: record.purchasePlanName,
  });

  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    noteChange();
    const name = !all.name && firstMaterialName(changed.infoList);
    if (name) handle.current?.form.setFieldsValue({ name });
  };

  const linkPlan = (picked?: PurchasePlanChoice) => {
    setPlan({ purchasePlanId: picked?.orderId, purchasePlanName: picked?.name as string | undefined });
    if (picked?.arrivalDate) handle.current?.form.setFieldsValue({ arrivalDate: formatDate(`${picked.arrivalDate}`) });
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    const infoList = namedLines(values.infoList).map((line) => ({ ...line, name: line.materialName }));
    return save({
      check: () => faults.mark(faultOfSheet(values)),
      question: `是否确认${orderId ? '修改' : '提交'}?`,
      send: () =>
        stores.enquiryStore.fetchEnquiryCreate(
          plainCopy({ ...record, ...values, ...plan, infoList, ...project, id: orderId }),
        ),
      needsAnswer: true,
      onSaved: onRefresh,
      next: (saved) =>
        orderId || !saved?.id
          ? closeScreen(routeKey)
          : replaceScreen(routeKey, 'EnquiryDetail', { orderId: saved.id, onRefresh }),
    });
  };

  const fields = sheetFields({
    businessId: orderId,
    projectId: project.projectId,
    extraData: { launchType },
    selectedOrderId: plan.purchasePlanId ?? undefined,
    onSelectOrder: linkPlan,
    titleExtra: <PlanLink order={plan} />,
  });

  return (
    <FormPage text="确认" onPress={submit}>
      <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} onChange={follow} />
    </FormPage>
  );
}
