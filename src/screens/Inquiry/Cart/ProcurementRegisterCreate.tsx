import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import DetailRow from '~/components/form/fields/DetailRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { EmptyView } from '~/components/states/EmptyView';
import { navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import { pricedColumns } from '~/screens/Procurement/Piecemeal/shared/pricedColumns';
import SupplierSelectRow from '~/screens/Procurement/Piecemeal/shared/SupplierSelectRow';
import { useStores } from '~/stores/useStores';
import { confirm, Toast } from '~/utils/feedback';

/** To the service this is a piecemeal purchase that was paid in cash. */
const PAID_IN_CASH = { source: 1, settlementMethod: 0, receiveSetting: 0 };

/** Who sold what is in the register cart, how much of it and at what price. */
export default observer(function ProcurementRegisterCreate({
  route: { key, params },
}: ScreenProps<'ProcurementRegisterCreate'>) {
  const { materialsInquiryStore: store } = useStores();
  const { projectId, projectName } = params.projectId ? params : store.getProjectInfo();
  const { registerSelectedList: rows, supplierInfo } = store;
  const { supplierId, supplierName } = supplierInfo;
  const [remark, setRemark] = useState<string | null>();

  if (!rows.length) {
    const action = <Button onPress={() => navigate('ProcurementRegister')}>去选择材料</Button>;
    return <EmptyView code="content" title="还没有选择材料" action={action} />;
  }

  const submit = async () => {
    if (!supplierId) return Toast.show('请选择供应商');
    if (rows.some(({ calledCount, price }) => !(Number(calledCount) > 0 && Number(price) > 0))) {
      return Toast.show('请完善采购单价或者采购数量');
    }
    await confirm('是否确认提交?', '提示', { cancel: '再想想', confirm: '提交' });
    const id = await store.registerMaterial({ ...PAID_IN_CASH, projectId, projectName, remark });
    if (!id) return;
    replaceScreen(key, 'ProcurementRegisterResult', { id });
    // Here and not on the next page, which can be left in many ways: nothing may be registered twice.
    store.clearRegisterSelected();
    store.clearSupplierInfo();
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
          <TextareaField label="备注" placeholder="请输入" value={remark} onChange={setRemark} />
        </SectionCard>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
});
