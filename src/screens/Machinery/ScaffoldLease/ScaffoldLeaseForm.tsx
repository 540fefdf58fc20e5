import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import { SchemaForm } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { kindOf, TypeConfig } from './kinds';
import { leaseFields } from './leaseFields';
import { buildLease, faultOfLease, namedItems, toValues } from './leaseRules';

/** Registers scaffolding that came, went back, or was repaired or lost; with an `id` it changes that document. */
export default function ScaffoldLeaseForm({ route: { key, params } }: ScreenProps<'ScaffoldLeaseForm'>) {
  const { id, onRefresh } = params;
  const stores = useStores();
  const opened = useFormProject();
  const handle = useRef<SchemaFormHandle>(null);
  const faults = useFaults(handle);
  const save = useSaving();
  const { data, isLoaded, loading, reload } = useLoaded(async (): Promise<ScaffoldLeaseDoc | null> => {
    if (id) return stores.leasesStore.fetchLeasesDetail({ id });
    return {
      ...opened,
      purchaseUnitName: stores.companyName ?? (await stores.getCompanyName().catch(() => undefined)),
      creatorId: await stores.getUserId(),
      creatorName: stores.orgName,
      date: getToday(),
    };
  }, id);

  const project = data?.projectId ? data : opened;
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (!data || isEmptyRecord(data)) return <GoneView />;

  const doc = { ...data, projectId: project.projectId, projectName: data.projectName ?? project.projectName };
  const send = (values: FormValues, kind: ReturnType<typeof kindOf>) =>
    save({
      check: () => faults.mark(faultOfLease(values)),
      question: `是否确认提交${TypeConfig[kind].label}?`,
      send: () => stores.leasesStore.fetchLeasesCreate(buildLease(values, { ...doc, id })),
      needsAnswer: true,
      onSaved: onRefresh,
      next: onRefresh ? undefined : (savedId) => replaceScreen(key, 'OtherLeasesDetail', { id: savedId as string }),
    });
  return <LeaseForm key={id} handle={handle} doc={doc} onSend={send} />;
}

interface LeaseFormProps {
  handle: RefObject<SchemaFormHandle | null>;
  doc: ScaffoldLeaseDoc;
  onSend: (values: FormValues, kind: ReturnType<typeof kindOf>) => unknown;
}

function LeaseForm({ handle, doc, onSend }: LeaseFormProps) {
  const [initial] = useState(() => toValues(doc));
  const [kind, setKind] = useState(kindOf(doc));
  const [supplierId, setSupplierId] = useState(doc.supplierId ?? undefined);
  const [hasItems, setHasItems] = useState(namedItems(initial.items).length > 0);
  const isChanged = useRef(false);
  useLeaveGuard(() => isChanged.current && confirmLoss('填写的内容尚未提交，确定离开吗？'));

  const follow = (_: unknown, changed: FormValues) => {
    const form = handle.current?.form;
    const { nature, supplierInfo } = changed;
    if (!firstReports.isRunning()) isChanged.current = true;
    if ('items' in changed) setHasItems(namedItems(changed.items).length > 0);
    if (nature && nature !== kind) {
      setKind(nature);
      form?.setFieldsValue({ items: [] });
    }
    if (supplierInfo?.supplierId && supplierInfo.supplierId !== supplierId) {
      const contact = supplierInfo.contactsInfo?.[0];
      setSupplierId(supplierInfo.supplierId);
      form?.setFieldsValue({
        items: [],
        contactInfo: { supplierContact: contact?.contactUser ?? '', supplierPhone: contact?.contactPhone ?? '' },
      });
    }
  };

  const submit = () => onSend(handle.current?.form.getFieldsValue() ?? {}, kind);

  const fields = leaseFields({ kind, supplierId, hasItems, projectId: doc.projectId ?? undefined });
  return (
    <View style={styles.page}>
      <FormScrollView>
        <BorderedFrame style={styles.frame}>
          <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} onChange={follow} />
        </BorderedFrame>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  frame: { margin: spaces.edge },
});
