import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import DateSelectField from '~/components/form/fields/DateSelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import { useLoaded } from '~/components/hooks/useLoaded';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import type { PiecemealPurchase } from '~/services/piecemeal';
import { useStores } from '~/stores/useStores';
import { confirm, Toast } from '~/utils/feedback';
import type { PiecemealValues } from './rules';
import { bodyOf, findFault, ON_ACCOUNT, settlementMethods, valuesOf, withPrice } from './rules';
import { SettlementMethodRow } from './SettlementMethodRow';
import { pricedColumns } from './shared/pricedColumns';
import SupplierSelectRow from './shared/SupplierSelectRow';

type Params = ScreenProps<'PiecemealCreate'>['route']['params'];

/** Registers a small purchase, or edits one. */
export default function PiecemealCreate({ route: { key, params } }: ScreenProps<'PiecemealCreate'>) {
  const { piecemealStore, root } = useStores();
  const { id, projectId, projectName } = params;
  const start = useLoaded(async (): Promise<PiecemealPurchase | null> => {
    if (id) return piecemealStore.fetchCashProcurementDetail({ id });
    if (!projectId) await root.getProjectId();
    return { itemsList: params.initSelectList };
  }, id);

  if (!start.isLoaded) return <LoadState loading={start.loading} onRefresh={start.reload} />;
  if (!start.data || isEmptyRecord(start.data)) return <GoneView />;
  const owner = [start.data, { projectId, projectName }, root.getProjectInfo()].find((one) => one.projectId);
  const project = { projectId: owner?.projectId ?? undefined, projectName: owner?.projectName ?? undefined };
  return <Form {...params} {...project} routeKey={key} purchase={start.data} />;
}

const Form = observer(function Form({
  id,
  projectId,
  projectName,
  onRefresh,
  routeKey,
  purchase,
}: Params & { routeKey: string; purchase: PiecemealPurchase }) {
  const { piecemealStore: store, procurementWaitStore, procurement } = useStores();
  const [values, setValues] = useState(() => valuesOf(purchase));
  const draft = useRef<DraftBoxHandle>(null);
  const isConfirmed = useRef(false);
  const change = (fields: Partial<PiecemealValues>) => setValues((before) => ({ ...before, ...fields }));
  const lines = store.selectedList;

  useLayoutEffect(() => store.setSelectedList(purchase.itemsList ?? []), [store, purchase]);
  useEffect(() => {
    procurement.getMaterialOrigin(projectId).catch(() => {});
  }, [procurement, projectId]);
  useEffect(() => {
    // The first drawing still has the lines of the visit before.
    if (lines !== store.selectedList) return;
    if (values.supplier || values.remark || values.settlementMethod === ON_ACCOUNT || lines.length) {
      draft.current?.onChange({ ...bodyOf(values), projectId, projectName, source: 1, itemsList: lines });
    }
  }, [store, values, lines, projectId, projectName]);

  const takeDraft = (kept: PiecemealPurchase) => {
    setValues(valuesOf(kept));
    store.setSelectedList(kept.itemsList ?? []);
  };

  const submit = async () => {
    const fault = findFault(values, lines);
    if (fault) return Toast.show(fault);
    store.setSelectedList(lines.map(withPrice));
    if (!isConfirmed.current) await confirm('是否确认提交?', '提示', { cancel: '再想想', confirm: '提交' });
    isConfirmed.current = true;
    const answer = await store.registerMaterial({ ...bodyOf(values), id, projectId, projectName });
    if (!answer) return Toast.show('提交失败，请稍后再试');
    draft.current?.submit();
    store.clearSelected();
    store.clearSupplierInfo();
    procurementWaitStore.clearSelected();
    onRefresh?.();
    replaceScreen(routeKey, 'PurchaseRecords', { projectId, projectName });
    Toast.show('采购申请提交成功');
  };

  return (
    <>
      <FormScrollView>
        <SectionCard>
          <SupplierSelectRow
            required
            isContactUser
            label="供应商名称"
            supplierType={4}
            projectId={projectId}
            value={values.supplier}
            onChange={(supplier) => change({ supplier })}
          />
        </SectionCard>
        <SectionCard>
          <EditableMaterialTable
            required
            label="添加材料并填写采购数量及单价"
            columns={pricedColumns}
            materialOrigins={{ isShowAdd: true, tabKeys: ['wait', 'proc', 'budget'], projectId }}
            budgetOrigin={procurement.materialOrigin ?? 0}
            value={lines}
            onChange={(rows) => store.setSelectedList((rows ?? []).filter((row) => !row.isShowEmptyTable))}
          />
        </SectionCard>
        <SectionCard>
          <SettlementMethodRow
            noBorder={false}
            isSpace={false}
            label="结算方式"
            list={settlementMethods}
            value={values.settlementMethod}
            onChange={(settlementMethod) => change({ settlementMethod })}
          />
          {values.settlementMethod === ON_ACCOUNT && (
            <DateSelectField
              noBorder={false}
              isSpace={false}
              required
              label="进场时间"
              value={values.approachDate}
              onChange={(approachDate) => change({ approachDate })}
            />
          )}
          <TextareaField
            selectTextOnFocus
            label="备注"
            placeholder="请输入"
            value={values.remark}
            onChange={(remark) => change({ remark })}
          />
        </SectionCard>
      </FormScrollView>
      <FooterButton
        text="提交"
        onPress={submit}
        hasDraft={!id}
        draftRef={draft}
        draftConfig={{ formType: 'PIECEMEAL_APPLY', projectId, onSelect: takeDraft }}
      />
    </>
  );
});
