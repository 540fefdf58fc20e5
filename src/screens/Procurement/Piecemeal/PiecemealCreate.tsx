import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import DateSelectField from '~/components/form/fields/DateSelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import type { PiecemealPurchase } from '~/services/Procurement/piecemeal';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import {
  bodyOf,
  faultOfPurchase,
  ON_ACCOUNT,
  type PiecemealValues,
  purchaseOf,
  settlementMethods,
  valuesOf,
  withPrice,
} from './rules';
import { SettlementMethodRow } from './SettlementMethodRow';
import { pricedColumns } from './shared/pricedColumns';
import SupplierSelectRow from './shared/SupplierSelectRow';

type Params = ScreenProps<'PiecemealCreate'>['route']['params'];

/** Registers a small purchase, or edits one. */
export default function PiecemealCreate({ route: { key, params } }: ScreenProps<'PiecemealCreate'>) {
  const { piecemealStore } = useStores();
  const { id, approveData } = params;
  const start = useLoaded(
    async (): Promise<PiecemealPurchase | null> =>
      id
        ? piecemealStore.fetchCashProcurementDetail({ id })
        : approveData
          ? purchaseOf(approveData)
          : { itemsList: params.initSelectList },
    id,
  );
  const project = useFormProject(start.data, params);

  if (!start.isLoaded) return <LoadState loading={start.loading} onRefresh={start.reload} />;
  if (!start.data || isEmptyRecord(start.data)) return <GoneView />;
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
  const [lines, setLines] = useState(purchase.itemsList ?? []);
  const draft = useRef<DraftBoxHandle>(null);
  const isConfirmed = useRef(false);
  const noteChange = useUnsavedWork();
  const save = useSaving();
  // A new purchase is kept as a draft.
  const noteEdit = () => id && noteChange();
  const change = (fields: Partial<PiecemealValues>) => {
    noteEdit();
    setValues((before) => ({ ...before, ...fields }));
  };
  const changeLines = (rows: typeof lines | null) => {
    noteEdit();
    setLines((rows ?? []).filter((row) => !row.isShowEmptyTable));
  };

  useEffect(() => {
    quietly(procurement.getMaterialOrigin(projectId));
  }, [procurement, projectId]);
  useEffect(() => {
    if (values.supplier || values.remark || values.settlementMethod === ON_ACCOUNT || lines.length) {
      draft.current?.onChange({ ...bodyOf(values), projectId, projectName, source: 1, itemsList: lines });
    }
  }, [values, lines, projectId, projectName]);

  const takeDraft = (kept: PiecemealPurchase) => {
    setValues(valuesOf(kept));
    setLines(kept.itemsList ?? []);
  };

  const submit = () =>
    save({
      check: () => faultOfPurchase(values, lines),
      question: isConfirmed.current ? undefined : '是否确认提交?',
      labels: submitLabels,
      async send() {
        isConfirmed.current = true;
        const itemsList = lines.map(withPrice);
        return store.registerMaterial({ ...bodyOf(values), id, projectId, projectName, itemsList });
      },
      needsAnswer: true,
      done: '采购申请提交成功',
      onSaved() {
        procurementWaitStore.clearSelected(projectId);
        onRefresh?.();
      },
      next: () => replaceScreen(routeKey, 'PurchaseRecords', { projectId, projectName }),
    });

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
            onChange={changeLines}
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
