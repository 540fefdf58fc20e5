import { useMemo, useRef, useState } from 'react';
import { useFaults } from '~/components/form/faults';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { hasTaxRate } from '~/screens/Procurement/Order/shared/vocabulary';
import type { SupplierQuote } from '~/services/Inquiry/enquirySheet';
import { withContactInfo } from '~/stores/Inquiry/EnquiryStore';
import { useStores } from '~/stores/useStores';
import { quoteFields } from './quoteFields';
import { buildQuote, faultOfQuote, forForm } from './rules';
import { FormPage } from './shared/FormPage';

type Route = ScreenProps<'EnquiryEnterCreate'>['route'];

/** Enters a quote on an enquiry sheet that came by telephone or on paper, or changes the prices of one. */
export default function EnquiryEnterCreate({ route }: ScreenProps<'EnquiryEnterCreate'>) {
  const { id, quoteId } = route.params;
  const { enquiryStore } = useStores();
  const entered = useFormProject(route.params);
  const { projectId } = entered;
  const { data, isLoaded, loading, reload } = useLoaded<SupplierQuote | null>(
    async () =>
      quoteId
        ? enquiryStore.fetchQuoteDetail({ id: quoteId, projectId })
        : enquiryStore.fetchEnquiryDetail({ id, projectId }),
    [id, quoteId],
  );

  const project = useFormProject(data, entered);

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  return data ? <QuoteForm route={route} record={data} project={project} /> : <GoneView />;
}

interface QuoteFormProps {
  route: Route;
  record: SupplierQuote;
  project: FormProject;
}

function QuoteForm({ route: { params }, record, project }: QuoteFormProps) {
  const { enquiryStore } = useStores();
  const handle = useRef<SchemaFormHandle>(null);
  const [asksTaxRate, setAsksTaxRate] = useState(hasTaxRate(record.invoiceType));
  const fields = useMemo(() => quoteFields(asksTaxRate), [asksTaxRate]);
  const initial = useMemo(() => forForm(withContactInfo(record)), [record]);
  const noteChange = useUnsavedWork();
  const faults = useFaults(handle);
  const save = useSaving();

  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    // The total reckons itself, also as the form opens.
    if (!('totalPrice' in changed)) noteChange();
    setAsksTaxRate(hasTaxRate(all.invoiceType));
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    return save({
      check: () => faults.mark(faultOfQuote(values)),
      question: '是否确认提交?',
      send: () => enquiryStore.fetchQuoteCreate({ ...buildQuote(record, values, params), ...project }),
      needsAnswer: true,
      onSaved: params.onRefresh,
    });
  };

  return (
    <FormPage text="提交" onPress={submit}>
      <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} onChange={follow} />
    </FormPage>
  );
}
