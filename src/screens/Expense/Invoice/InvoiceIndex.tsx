import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { takeSingleImage } from '~/components/media/picking';
import { LoadFailure } from '~/components/states/LoadFailure';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { confirm } from '~/utils/feedback';
import type { UploadedFile } from '~/utils/files';
import { InvoiceEditForm } from './InvoiceEditForm';
import { InvoiceUploadPanel } from './InvoiceUploadPanel';
import { buildInvoice, faultOfInvoice, fromRecognition, fromStored } from './invoiceRules';
import { NotRecognised } from './shared/NoticeBar';
import { SpinnerOverlay } from './shared/SpinnerOverlay';
import { useContractOptions } from './useContractOptions';

/** Registers an invoice from its photo, or edits one. */
export default function InvoiceIndex({ route }: Pick<ScreenProps<'InvoiceIndex'>, 'route'>) {
  const { id } = route.params;
  const { invoiceStore } = useStores();
  const { data, loading, reload } = useLoaded(async () => (id ? invoiceStore.fetchInvoiceDetail({ id }) : null), id);
  if (id && isEmptyRecord(data)) return <LoadState loading={loading} isGone onRefresh={reload} />;
  return <Registration key={id} route={route} stored={data ?? undefined} />;
}

interface RegistrationProps extends Pick<ScreenProps<'InvoiceIndex'>, 'route'> {
  stored?: InvoiceRecord;
}

const Registration = observer(function Registration({ route, stored }: RegistrationProps) {
  const { id, entranceType, onRefresh } = route.params;
  const root = useStores();
  const { invoiceStore } = root;
  const named = useFormProject(stored);
  const isOfCompany = stored ? !stored.projectId : entranceType === 'company';
  const project = isOfCompany ? undefined : named;
  const contracts = useContractOptions(project, stored);

  // The same picture may be chosen again, and is then read again.
  const [photo, setPhoto] = useState<{ file: UploadedFile; turn: number; typed?: InvoiceRecord }>();
  const form = useRef<SchemaFormHandle>(null);
  const takePhoto = (file?: UploadedFile) => {
    // What was read off another photo is another invoice, unless it is one that is edited.
    const isOwn = isUnread || (stored && !photo);
    const typed = isOwn ? form.current?.form.getFieldsValue() : stored && photo?.typed;
    if (file) setPhoto({ file, typed, turn: (photo?.turn ?? 0) + 1 });
  };
  const read = useLoaded(async () => photo && invoiceStore.uploadInvoiceInfo(photo.file), photo?.turn);
  const isReading = Boolean(photo) && read.loading === 1;
  const isUnread = Boolean(failureOf(read.loading));

  const initData = useMemo(() => {
    if (!photo) return stored && fromStored(stored);
    if (read.data) return fromRecognition(read.data, root.companyName);
    // What was typed for want of a readable photo outlives a second one.
    const typed = photo.typed ?? { enterDate: getToday() };
    return isUnread ? { ...typed, invoiceFile: photo.file } : undefined;
  }, [photo, stored, read.data, isUnread, root]);

  const isEdited = useRef(false);
  useLeaveGuard(
    () =>
      (isEdited.current || Boolean(photo)) &&
      confirm('离开后不会保存刚才编辑的内容', '确定离开吗', { cancel: '留下', confirm: '离开', isDanger: true }),
  );

  const faults = useFaults(form);
  const save = useSaving();
  const submit = async () => {
    const values = form.current?.form.getFieldsValue() ?? {};
    await save({
      check: () => faults.mark(faultOfInvoice(values, Boolean(project))),
      question: '是否确认提交?',
      send: () => invoiceStore.fetchInvoiceCreate(buildInvoice(values, id, project)),
      needsAnswer: true,
      onSaved: onRefresh,
      // Only the invoice's detail asks to be refreshed, and it lies below.
      next:
        id && onRefresh
          ? undefined
          : (savedId) => replaceScreen(route.key, 'InvoiceDetail', { id: savedId as string, entranceType }),
    });
  };

  if (!photo && !stored) return <InvoiceUploadPanel onTakePictured={takePhoto} />;
  return (
    <View style={styles.page}>
      <InvoiceEditForm
        key={photo?.turn}
        ref={form}
        initData={initData}
        contracts={contracts.options}
        contractObstacle={contracts.obstacle}
        onChange={() => {
          if (!firstReports.isRunning()) isEdited.current = true;
        }}
      >
        {isUnread && <NotRecognised />}
        <LoadFailure of={contracts} />
      </InvoiceEditForm>
      <ActionBar
        disabled={isReading}
        actions={[
          { text: '重新上传发票', onPress: async () => takePhoto(await takeSingleImage()) },
          { text: '提交', onPress: submit },
        ]}
      />
      {isReading && <SpinnerOverlay msg="发票识别中" />}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
