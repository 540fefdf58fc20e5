import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import DetailRow from '~/components/form/fields/DetailRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { useFormProject } from '~/components/hooks/useFormProject';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { EmptyView } from '~/components/states/EmptyView';
import { navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import { pricedColumns } from '~/screens/Procurement/Piecemeal/shared/pricedColumns';
import SupplierSelectRow from '~/screens/Procurement/Piecemeal/shared/SupplierSelectRow';
import { useStores } from '~/stores/useStores';
import { isPositive } from '~/utils/amounts';

/** To the service this is a piecemeal purchase that was paid in cash. */
const PAID_IN_CASH = { source: 1, settlementMethod: 0, receiveSetting: 0 };

/** Who sold what is in the register cart, how much of it and at what price. */
export default observer(function ProcurementRegisterCreate({
  route: { key, params },
}: ScreenProps<'ProcurementRegisterCreate'>) {
  const { materialsInquiryStore: store } = useStores();
  const { projectId, projectName } = useFormProject(params, store.project);
  const save = useSaving();
  const noteChange = useUnsavedWork();
  const { registerSelectedList: rows, supplierInfo } = store;
  const { supplierId, supplierName } = supplierInfo;
  const [remark, setRemark] = useState<string | null>();

  if (!rows.length) {
    const action = <Button onPress={() => navigate('ProcurementRegister')}>去选择材料</Button>;
    return <EmptyView code="content" title="还没有选择材料" action={action} />;
  }

  const submit = () =>
    save({
      check() {
        if (!supplierId) return '请选择供应商';
        if (rows.some(({ calledCount, price }) => !(isPositive(calledCount) && isPositive(price))))
          return '请完善采购单价或者采购数量';
      },
      question: '是否确认提交?',
      labels: submitLabels,
      send: () => store.registerMaterial({ ...PAID_IN_CASH, projectId, projectName, remark }),
      needsAnswer: true,
      // Here and not on the next page, which can be left in many ways: nothing may be registered twice.
      onSaved() {
        store.clearRegisterSelected();
        store.clearSupplierInfo();
      },
      next: (id) => replaceScreen(key, 'ProcurementRegisterResult', { id: id as string }),
    });
  // The rest waits in the cart.
  const changeRemark = (text: typeof remark) => {
    noteChange();
    setRemark(text);
  };

  return (
    <>
      <FormScrollView>
        <SectionCard>
          <DetailRow noBorder={false} isSpace={false} label="项目" value={projectName} />
          <SupplierSelectRow
            required
            label="供应商名称"
            supplierType={4}
            projectId={projectId}
            value={supplierId ? { supplierId, supplierName } : undefined}
            onChange={(supplier) => store.setSupplierInfo(supplier)}
          />
        </SectionCard>
        <SectionCard>
          <EditableMaterialTable
            required
            label="填写采购数量及单价"
            columns={pricedColumns}
            hasSelectMaterial={false}
            value={rows}
            onChange={(next) => store.replaceRegisterSelected((next ?? []).filter((row) => !row.isShowEmptyTable))}
          />
        </SectionCard>
        <SectionCard>
          <TextareaField label="备注" placeholder="请输入" value={remark} onChange={changeRemark} />
        </SectionCard>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
});
