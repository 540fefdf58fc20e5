import { useMemo, useRef } from 'react';
import { faultOf, useFaults } from '~/components/form/faults';
import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FieldRule, FormFieldSchema } from '~/components/form/types';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { cell, FormPage } from '~/screens/Inquiry/Sheet/shared/FormPage';
import { isPriceFixed } from '~/screens/Inquiry/Sheet/shared/QuoteSelection';
import type { OrderQuote } from '~/services/Inquiry/orderEnquiry';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor } from '~/theme/colors';
import { pricedColumns } from './pricing';

const placeholder = '请输入';
const columns = pricedColumns({ type: 'singleInput', comConfig: { keyboardType: 'numeric', isLock: true } });

const contactRule: FieldRule = {
  validator: async (_, value) => {
    if (!value?.contactPhone) throw new Error('请输入电话');
    if (!value.contactName) throw new Error('请输入联系人');
  },
};

/** Once one of its prices is in approval, a quote can't become another supplier's. */
function quoteFields(isEdit: boolean, isLocked: boolean): FormFieldSchema[] {
  const textColor = isEdit && !isLocked ? primaryColor : normalColor;
  const input = { ...cell, placeholder, textColor, editable: !isLocked };
  const required = !isLocked;
  return [
    {
      dataKey: 'supplierName',
      label: '供应商',
      required,
      config: { rules: [{ required, message: '请输入供应商' }] },
      comConfig: input,
    },
    {
      dataKey: 'contactInfo',
      component: ContactPhoneRow,
      required,
      config: { rules: required ? [contactRule] : [] },
      comConfig: { placeholder, textColor, isDetail: isLocked, noBorder: true },
    },
    {
      dataKey: 'itemList',
      type: 'enquiryMaterialEdit',
      comConfig: { columns, textColor: isEdit ? primaryColor : normalColor },
    },
    { dataKey: 'remarks', label: '备注', comConfig: { ...input, maxLength: 30 } },
  ];
}

type Route = ScreenProps<'EnquiryMaterialCreate'>['route'];

/** Enters a quote on a purchase order that came by telephone or on paper, or changes the prices of one. */
export default function EnquiryMaterialCreate({ route }: ScreenProps<'EnquiryMaterialCreate'>) {
  const { purchaseOrderId, isEdit, id } = route.params;
  const { enquiryStore } = useStores();
  const project = useFormProject(route.params);
  const { projectId } = project;
  const { data, isLoaded, loading, reload } = useLoaded(
    () =>
      isEdit
        ? enquiryStore.fetchMachineEditList({ purchaseOrderId, isEdit, id: id as string, projectId })
        : enquiryStore.fetchMachineShareList({ id: purchaseOrderId as string, projectId }),
    [purchaseOrderId, isEdit, id],
  );

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  return data ? <QuoteForm route={route} record={data} project={project} /> : <GoneView />;
}

interface QuoteFormProps {
  route: Route;
  record: OrderQuote;
  project: FormProject;
}

function QuoteForm({ route: { params }, record, project }: QuoteFormProps) {
  const { purchaseOrderId, isEdit = false, id, onRefresh } = params;
  const { enquiryStore } = useStores();
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const faults = useFaults(handle);
  const save = useSaving();
  const isLocked = isEdit && Boolean(record.itemList?.some(({ status }) => isPriceFixed(status)));
  const fields = useMemo(() => quoteFields(isEdit, isLocked), [isEdit, isLocked]);

  const submit = async () => {
    const { itemList, ...values } = (await handle.current?.submit()) ?? {};
    const lines: MaterialRow[] | undefined = itemList;
    await save({
      check: () =>
        faults.mark(
          faultOf([
            [!lines, 'itemList', '请选择材料'],
            [!lines?.some(({ quotePrice }) => Number(quotePrice)), 'itemList', '最少填写一个报价'],
          ]),
        ),
      question: '是否确认提交?',
      send: () =>
        enquiryStore.fetchAddQuoteList({
          purchaseOrderId,
          ...values,
          id,
          ...values.contactInfo,
          itemList: lines?.map(({ id: _, ...line }) => line),
          ...project,
        }),
      needsAnswer: true,
      onSaved: onRefresh,
    });
  };

  return (
    <FormPage text="提交" onPress={submit}>
      <SchemaForm ref={handle} formItems={fields} data={record} enableCard={false} onChange={noteChange} />
    </FormPage>
  );
}
