import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { onBack, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { DeliveryPhotoGroup } from '~/screens/Receiving/shared/DeliveryPhotoGroup';
import { ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import { SupplierHeading } from '~/screens/Receiving/shared/SupplierHeading';
import type { ReceivingSheet } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { OrderFooter } from './OrderFooter';
import { OrderMaterialTable } from './OrderMaterialTable';
import { faultOfOrder, formOf, type OrderForm, toSent, withRecorded } from './orderRules';
import { ReceivingExtrasBlock } from './ReceivingExtrasBlock';

type Props = ScreenProps<'CreateReceivingOrder'>;

/** The receipt for one supplier's delivery: a new one, a draft, or a submitted one that is changed. */
export default function CreateReceivingOrder(props: Props) {
  const { draftId } = props.route.params;
  return draftId ? <StoredOrder {...props} id={draftId} /> : <Order {...props} stored={{}} />;
}

function StoredOrder({ id, ...props }: Props & { id: string }) {
  const { receivingMaterialStore: store } = useStores();
  const { data, loading, reload } = useLoaded(() => store.fetchMaterialReceiptDetail(id), id);
  const project = useFormProject(data, props.route.params);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => <Order {...props} stored={{ ...data, ...project }} />}
    </LoadState>
  );
}

function Order({ navigation, route: { params }, stored }: Props & { stored: ReceivingSheet }) {
  const { draftId, status, selectedMaterial, onRefresh } = params;
  const { receivingMaterialStore: store } = useStores();
  const supplierId = stored.supplierId ?? params.supplierId ?? '';
  const supplierName = stored.supplierName ?? params.supplierName;
  const isSubmitted = Boolean(draftId) && status === ReceiptState.SUBMITTED;
  const project = useFormProject(stored, params);
  const saveScreen = useSaving();
  const recorded = (isSubmitted && stored.receiptItemInfoList) || [];

  const [form, setForm] = useState(() => {
    const first = formOf(stored, selectedMaterial);
    return { ...first, itemInfoList: withRecorded(first.itemInfoList, recorded) };
  });
  const change = (fields: Partial<OrderForm>) => setForm((before) => ({ ...before, ...fields }));
  const [opened] = useState(form);
  useLeaveGuard(
    () =>
      // A new receipt holds at least the materials that were chosen for it.
      !(isSubmitted && form === opened) &&
      confirm('是否退出收料？退出后数据将清除', '退出', { cancel: '否', confirm: '是', isDanger: true }),
  );

  const addMaterials = () =>
    push('SupplierMaterialMain', {
      ...project,
      supplierId,
      supplierName,
      status,
      initialSelectItems: form.itemInfoList,
      onConfirm: (rows) => change({ itemInfoList: withRecorded(rows, recorded) }),
    });

  const save = (isDraft: boolean) =>
    saveScreen({
      check: () => (isDraft ? undefined : faultOfOrder(form)),
      send() {
        const sent = { ...project, supplierId, supplierName, receiptType: 2, status, ...toSent(form, isDraft) };
        const order = { ...sent, id: draftId };
        return isDraft ? store.fetchSaveReceivingOrderDraft(order) : store.fetchCreateReceivingOrder(order);
      },
      done: isDraft ? '保存草稿成功' : '提交成功',
      onSaved: onRefresh,
    });
  const deleteDraft = (id: string) =>
    saveScreen({
      send: () => store.fetchDeleteDraft(id, ReceiptState.OPEN),
      done: '删除成功',
      onSaved: onRefresh,
    });

  return (
    <View style={styles.page}>
      <FormScrollView>
        <SupplierHeading name={supplierName} />
        <DeliveryPhotoGroup
          title="收料总览照片"
          value={form.totalImageList}
          onChange={(totalImageList) => change({ totalImageList })}
        />
        <DeliveryPhotoGroup
          title="上传送货单照片"
          isRequired
          value={form.imageList}
          onChange={(imageList) => change({ imageList })}
          approvalValue={form.approvalImageList}
          originalImageChange={(approvalImageList) => change({ approvalImageList })}
        />
        <View style={styles.section}>
          <AccentSectionHeader
            label="材料明细"
            right={
              <Button transparent onPress={addMaterials} style={styles.add}>
                添加材料
              </Button>
            }
          />
          <OrderMaterialTable rows={form.itemInfoList} onChange={(itemInfoList) => change({ itemInfoList })} />
        </View>
        <View style={styles.section}>
          <AccentSectionHeader label="备注" />
          <ReceivingExtrasBlock value={form.receiptRemark} onChange={(receiptRemark) => change({ receiptRemark })} />
        </View>
      </FormScrollView>
      <OrderFooter
        isSubmitted={isSubmitted}
        onDraft={() => save(true)}
        onSubmit={() => save(false)}
        onDelete={draftId && status === ReceiptState.OPEN ? () => deleteDraft(draftId) : undefined}
        onExit={() => onBack(navigation)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  section: { marginTop: spaces.edge, backgroundColor: whiteColor },
  add: { paddingHorizontal: 0 },
});
