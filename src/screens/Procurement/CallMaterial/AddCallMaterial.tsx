import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { pickerDate } from '~/components/pickers/picker';
import { RetryLine } from '~/components/states/RetryLine';
import { navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import { pricedColumns } from '~/screens/Procurement/Piecemeal/shared/pricedColumns';
import { ApprovalSuitType } from '~/services/Approval/approval';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { bodyOf, CALL_ORDER, faultOfRegistration } from './registerRules';
import { CallMaterialHelper } from './shared/CallMaterialHelper';
import { useCallApproval } from './useCallApproval';

/** Registers a call order of the first version, or changes one. */
export default function AddCallMaterial(props: ScreenProps<'AddCallMaterial'>) {
  const { data, itemsList, projectId } = props.route.params;
  // Other materials begin another order.
  return <Form key={JSON.stringify([data, itemsList, projectId])} {...props} />;
}

function Form({ route: { key, params } }: ScreenProps<'AddCallMaterial'>) {
  const { callMaterialStore: store } = useStores();
  const { data, isEdit, itemsList, supplierId, supplierName, doRefresh } = params;
  const project = useFormProject(data, params);
  const { projectId } = project;
  const [blank] = useState<CallOrder>(() => ({ approachDate: getToday() }));
  const [values, setValues] = useState(
    itemsList?.length ? { ...blank, supplierId, supplierName, itemsList } : (data ?? blank),
  );
  const noteChange = useUnsavedWork();
  const save = useSaving();
  const change = (fields: CallOrder) => {
    // A new order is kept as a draft.
    if (data) noteChange();
    setValues((before) => ({ ...before, ...fields }));
  };
  const approval = useCallApproval(projectId, isEdit);
  const draft = useRef<DraftBoxHandle>(null);

  useEffect(() => {
    if (values !== blank) draft.current?.onChange({ ...values, ...project, source: CALL_ORDER });
  }, [values, blank, project]);

  const day = CallMaterialHelper.formatDate(values.approachDate, null) ?? undefined;
  const pickDay = () =>
    quietly(
      pickerDate({ selectedValue: day ?? blank.approachDate ?? undefined }).then((approachDate) =>
        change({ approachDate }),
      ),
    );
  const pickSupplier = () =>
    navigate('SelectSupplierList', {
      supplierType: 4,
      projectId,
      supplierId: values.supplierId ?? undefined,
      onSelect: (chosen) => change({ supplierId: chosen.supplierId, supplierName: chosen.supplierName }),
    });

  const submit = () =>
    save({
      async check() {
        const fault = faultOfRegistration(values);
        if (!fault) await approval.requireSetting();
        return fault;
      },
      question: '是否确认提交?',
      labels: submitLabels,
      async send() {
        const order = { ...bodyOf(values, project), ...(await approval.forSubmit()) };
        return isEdit ? store.calledUpdate(order) : store.createCallMaterial(order);
      },
      done: '登记完成',
      onSaved: () => doRefresh?.(),
      next: () => replaceScreen(key, 'PurchaseRecords', { initialPage: 1, ...project }),
    });

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <FormScrollView>
        <SectionCard>
          <SelectorRow
            noBorder={false}
            label="供应商名称"
            value={values.supplierName || undefined}
            onPress={pickSupplier}
          />
          <SelectorRow label="要求进场时间" value={day} onPress={pickDay} />
        </SectionCard>
        <SectionCard hasTitle label="材料明细">
          <EditableMaterialTable
            isSupplier
            label="添加材料并填写采购数量及单价"
            columns={pricedColumns}
            materialOrigins={{
              isShowAdd: true,
              tabKeys: ['wait', 'proc', 'contract', 'budget'],
              supplierId: values.supplierId ?? undefined,
              projectId,
            }}
            value={values.itemsList}
            onChange={(rows) => change({ itemsList: rows })}
          />
        </SectionCard>
        <SectionCard>
          <TextareaField
            label="备注"
            placeholder="请输入"
            value={values.remark}
            onChange={(remark) => change({ remark })}
          />
        </SectionCard>
        {!isEdit && <RetryLine loading={approval.setting.loading} onRetry={approval.setting.reload} />}
        <RoundedCard style={styles.flow}>
          <ApproversCard isDetail label="审批流程" approvers={approval.approvers} project={project} />
        </RoundedCard>
      </FormScrollView>
      <FooterButton
        text="完成登记"
        onPress={submit}
        hasDraft={!data}
        draftRef={draft}
        draftConfig={{ formType: ApprovalSuitType.CALLED_ORDER_APPLY, projectId, onSelect: setValues }}
      />
    </>
  );
}

const SelectorRow = (row: FormRowProps) => <FormRow required hasArrow isLabelCenter isSpace={false} {...row} />;

const styles = StyleSheet.create({ flow: { marginVertical: spaces.s, overflow: 'hidden' } });
