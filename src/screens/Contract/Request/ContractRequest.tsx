import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { type ContractTerms, contractApprovalKinds } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { ContractDraft } from './ContractDraft';
import { formItemsOf, hasMaterials } from './formItems';
import { initialValuesOf, recordOf, unpricedOf } from './record';

type Props = ScreenProps<'ContractRequest'>;

/** The form is built once its contract is there: the lists decide as they are created whether they can be edited. */
export default function ContractRequest({ route }: Props) {
  const { id, approveData } = route.params;
  const { contractStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(async (): Promise<ContractTerms | undefined> => {
    if (approveData) return { ...approveData.header?.inputData?.contractApply, id: undefined };
    if (!id) return {};
    const contract = await contractStore.fetchContractDetail({ id });
    return isEmptyRecord(contract) ? undefined : { ...contract, id };
  }, [id, approveData?.processId]);

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      {isLoaded && data ? (
        <ContractRequestForm route={route} contract={data} />
      ) : (
        <LoadState loading={loading} onRefresh={reload} isGone />
      )}
    </>
  );
}

const ContractRequestForm = observer(function ContractRequestForm({
  route,
  contract,
}: Pick<Props, 'route'> & { contract: ContractTerms }) {
  // A link brings texts, and "false" must not sign a contract.
  const [isSign, update] = [route.params.isSign, route.params.update].map((flag) => `${flag}` === 'true');
  const { contractStore, procurement } = useStores();
  const project = useFormProject(contract);
  const [draft] = useState(() => new ContractDraft(contractStore, project.projectId, contract, update));
  const [data] = useState(() => initialValuesOf(contract));
  const formRef = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const here = useHere();
  const save = useSaving();
  useEffect(() => {
    draft.form = formRef.current?.form;
    if (!update && !contract.contractNumber) draft.renumber();
    quietly(procurement.getMaterialOrigin(draft.projectId));
  }, [draft, procurement, update, contract]);

  const { category } = draft;
  const needsApproval = !isSign && !update;
  const approvers = useApprovers(
    needsApproval && category
      ? {
          suitType: contractApprovalKinds[category],
          inputData: {
            project,
            contractApply: { ...project, category, amountTaxIncluded: draft.amountForApproval || undefined },
          },
        }
      : null,
  );

  const checkedRecord = async () => {
    const values = await (formRef.current as SchemaFormHandle).submit();
    await approvers.forSubmit();
    return recordOf(values, {
      ...project,
      id: contract.id,
      effectiveStatus: needsApproval ? 2 : 1,
      materialType: hasMaterials(draft.category) ? draft.materialType : undefined,
      ...approvers.changes(),
    });
  };
  const send = async () => {
    await here(draft.settled());
    await here(checkedRecord());
    const [unpriced, ...more] = unpricedOf(draft.values(), draft.materialType);
    const hint = unpriced ? `${unpriced}${more.length ? `等${more.length + 1}项` : ''}还没有填写数量或单价，` : '';
    await save({
      question: `${hint}是否确认提交?`,
      labels: submitLabels,
      async send() {
        // An upload may have ended while the question stood.
        const record = await checkedRecord();
        return update ? contractStore.commitContractUpdateRequest(record) : contractStore.commitContractRequest(record);
      },
      done: needsApproval ? undefined : update ? '修改成功' : '签署成功',
      onSaved: route.params.onRefresh,
      next: needsApproval ? () => replaceScreen(route.key, 'ContractResult') : undefined,
    });
  };

  return (
    <>
      <FormScrollView contentContainerStyle={styles.content}>
        <SchemaForm ref={formRef} formItems={formItemsOf(draft)} data={data} showError onChange={noteChange} />
        <ApproversCard approvers={approvers} label="审批流程" required hasCopyTo project={project} />
      </FormScrollView>
      <FooterButton text={isSign ? '签署' : '提交合同审批'} onPress={send} />
    </>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });
