import Plus from 'lucide-react-native/icons/plus';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { Button } from '~/components/controls/Button';
import { FieldRow } from '~/components/form/FieldRow';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { confirmBySystem } from '~/native/systemDialog';
import { navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { confirmLeaving } from '~/screens/Receiving/shared/confirmLeaving';
import { onlyIdOf } from '~/screens/Receiving/shared/receiptLines';
import { useVoidOrder } from '~/screens/Receiving/shared/useVoidOrder';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import {
  type ReceivingOrderRecord,
  ReceivingOrderStatus,
  type ReceivingSetting,
  SourceType,
} from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { overlaid } from '~/utils/objects';
import { OrderEditor } from './OrderEditor';
import { DocumentPhotos } from './photos';
import { ReceivingMaterialCard } from './ReceivingMaterialCard';
import { faultOfOrder } from './rules';

const { NEW, COMMITTED, DISCARD } = ReceivingOrderStatus;

/** Writes, saves and submits a receiving order. One that was submitted or voided is only shown. */
export default function ReceivingOrder({ route }: ScreenProps<'ReceivingOrder'>) {
  const { receivingMaterialStore: store } = useStores();
  const { id, receiptStatus, sourceType, selectedMaterial, onRefresh, ...params } = route.params;

  const load = async () => {
    const { supplierId, supplierName } = params;
    const order: ReceivingOrderRecord | null =
      id && receiptStatus !== NEW
        ? await store.getReceivingOrderDetail({ id })
        : { receiptType: sourceType, receiptItemInfoList: selectedMaterial, supplierId, supplierName };
    if (isEmptyRecord(order)) return undefined;
    return {
      order: overlaid({ id, receiptStatus }, order),
      setting: await store.getReceivingOrderSetting(order?.projectId || project.projectId),
    };
  };
  const { data, loading, reload } = useLoaded(load, id);
  const project = useFormProject(data?.order, params);

  if (!data) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return <OrderForm {...data} project={project} onRefresh={onRefresh} />;
}

interface OrderFormProps {
  order: ReceivingOrderRecord;
  project: FormProject;
  setting: ReceivingSetting;
  onRefresh?: () => unknown;
}

const OrderForm = observer(function OrderForm({ order, project, setting, onRefresh }: OrderFormProps) {
  const { receivingMaterialStore: store, root } = useStores();
  const [editor] = useState(() => new OrderEditor(root, { ...order, ...project }, onRefresh));
  const { supplierId, supplierName } = editor.supplier;
  const { projectId } = project;
  const status = Number(order.receiptStatus);
  const isClosed = status === COMMITTED || status === DISCARD;
  const hasFreeSupplier = !isClosed && editor.sourceType === SourceType.MATERIAL;
  const voidOrder = useVoidOrder(onRefresh);
  const saveScreen = useSaving();
  useLeaveGuard(() => confirmLeaving(editor.isChanged), { mayHoldWork: () => !isClosed });

  const chooseSupplier = () =>
    navigate('SelectSupplierList', {
      supplierType: MATERIAL_SUPPLIER,
      projectId,
      onSelect: (supplier) => editor.setSupplier(supplier),
    });
  const addMaterial = () => {
    if (editor.sourceType === SourceType.MATERIAL) {
      return push('SelectMaterialCategory', { projectId, onPick: editor.add });
    }
    push('SupplierMaterialList', {
      supplierId: supplierId ?? '',
      supplierName,
      projectId,
      initialSelectItems: editor.selectMaterials,
      onConfirm: (rows) => editor.setMaterials(rows),
    });
  };
  const save = async () => {
    await editor.save();
    Toast.show('保存成功');
  };
  const commit = () => {
    return saveScreen({
      check: () => faultOfOrder(editor.toRecord(), setting),
      async send() {
        await confirmBySystem('提交收料单', '提交后将不支持修改');
        await store.commitReceivingOrder(editor.toRecord());
      },
      done: '提交成功',
      onSaved: onRefresh,
    });
  };
  const mayVoid = status === COMMITTED && store.isProjectIdenitty();

  return (
    <>
      <FormScrollView contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <FieldRow
            label="供应商："
            value={supplierName || undefined}
            placeholder={isClosed ? '-' : '请选择供应商'}
            hasArrow={hasFreeSupplier}
            onPress={hasFreeSupplier ? chooseSupplier : undefined}
          />
        </View>
        {editor.selectMaterials.map((item, index) => (
          <ReceivingMaterialCard
            key={onlyIdOf(item)}
            data={item}
            index={index}
            imageSetting={setting}
            editor={isClosed ? undefined : editor}
          />
        ))}
        {!isClosed && (
          <Button bordered block onPress={addMaterial} style={styles.add}>
            <Plus size={18} color={primaryColor} />
            <Text style={styles.addText}>添加材料</Text>
          </Button>
        )}
        <View style={styles.block}>
          <FieldRow label="签收人" value={(isClosed ? order.signer : root.orgName) || '-'} />
          <DocumentPhotos editor={editor} isEditable={!isClosed} />
        </View>
      </FormScrollView>
      <ActionBar
        actions={[
          !isClosed && { text: '保存', onPress: save },
          !isClosed && { text: '提交', onPress: commit },
          mayVoid && { text: '作废收料单', isMain: false, isDanger: true, onPress: () => voidOrder(editor.id) },
        ]}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { gap: spaces.s, paddingBottom: spaces.l },
  block: { paddingHorizontal: spaces.edge, backgroundColor: whiteColor },
  add: { flexDirection: 'row', gap: spaces.xs, marginHorizontal: spaces.edge, backgroundColor: whiteColor },
  addText: { fontSize: fontSizes.body, color: primaryColor },
});
