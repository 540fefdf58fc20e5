import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { pickerType } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { SheetPhotoTextRow } from '~/screens/Machinery/shared/SheetPhotoRows';
import { SheetGrid, SheetInputRow, SheetSelectRow } from '~/screens/Machinery/shared/SheetRows';
import type { SupplierContract } from '~/services/Workforce/labour';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { DeclarePeriodRow } from './DeclarePeriodRow';
import { emptyForm, faultOfForm, type RegisterForm, type RegisterKind } from './registerRules';
import { WorkContentTable } from './WorkContentTable';

interface WorkloadRegisterProps {
  kind: RegisterKind;
  route: { key: string; params: { projectId?: string } };
}

interface Contracts {
  supplierId: string;
  load: Promise<readonly SupplierContract[]>;
}

/** Registers the work that a supplier has completed in a period. */
export function WorkloadRegister({ kind, route: { params } }: WorkloadRegisterProps) {
  const { labourServiceStore, loading } = useStores();
  // The choice of a supplier comes back without them.
  const [opened] = useState(params);
  const { projectId } = useFormProject(opened);
  const [form, setForm] = useState(emptyForm);
  const contracts = useRef<Contracts>(undefined);
  const [, run] = useRunning();
  const markChanged = useUnsavedWork();
  const save = useSaving();
  const here = useHere();

  const change = (fields: Partial<RegisterForm>) => {
    markChanged();
    setForm((before) => ({ ...before, ...fields }));
  };

  /** Those of this supplier, asked for once unless that failed. */
  const contractsOf = (supplierId: string) => {
    if (contracts.current?.supplierId === supplierId) return contracts.current.load;
    const load = labourServiceStore.fetchSupplierContractList({ projectId, partyBId: supplierId, ...kind.contracts });
    contracts.current = { supplierId, load };
    load.catch(() => {
      if (contracts.current?.load === load) contracts.current = undefined;
    });
    return load;
  };

  const chooseSupplier = () =>
    navigate('SupplierList', {
      projectId,
      supplierType: kind.supplierType,
      onlyType: true,
      route: kind.pageType,
      supplierId: form.supplierId,
      onSelect: ({ supplierId, supplierName }) => {
        contracts.current = undefined;
        // What was entered for a supplier or a contract stays when the same one is confirmed.
        if (supplierId !== form.supplierId)
          change({ supplierId, supplierName: supplierName ?? '', contractId: '', contractName: '', items: [] });
        if (supplierId) contractsOf(supplierId);
      },
    });

  const chooseContract = async () => {
    if (!form.supplierId) refuse('请选择供应商');
    const load = contractsOf(form.supplierId as string);
    loading.setFullLoading(load);
    const options = (await here(load)).map((contract) => ({ ...contract, label: contract.contractName || '-' }));
    if (!options.length) refuse('该供应商下暂无合同');
    const contract = await pickerType({
      pickerData: options,
      selectedValue: options.find(({ id }) => id === form.contractId),
    });
    if (!contract || contract.id === form.contractId) return;
    markChanged();
    setForm((before) => ({
      ...before,
      contractId: contract.id,
      contractName: contract.contractName ?? '',
      // Another contract names other work; rows without any were typed for the one to come.
      items: before.contractId ? [] : before.items,
    }));
  };

  const submit = async () => {
    const { items, ...rest } = form;
    await save({
      check: () => faultOfForm(form),
      send: () =>
        labourServiceStore.fetchWorkContentSubmit({
          ...rest,
          projectId,
          type: kind.type,
          items: items.map(({ key: _, ...item }) => item),
        }),
      done: '保存成功',
    });
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <FormScrollView contentContainerStyle={styles.sheet}>
        <SheetGrid>
          <SheetSelectRow title="供应商" isEdit showData={form.supplierName} onSelect={chooseSupplier} />
          <SheetSelectRow
            title="合同名称"
            isEdit
            required={false}
            showData={form.contractName || (form.contractId && '-')}
            onSelect={() => void run(chooseContract)}
          />
          <DeclarePeriodRow start={form.periodStart} end={form.periodEnd} onChange={change} />
          <WorkContentTable
            hasSupplier={Boolean(form.supplierId)}
            contractId={form.contractId}
            items={form.items}
            onChange={(update) => {
              markChanged();
              setForm((before) => ({ ...before, items: update(before.items) }));
            }}
          />
          <SheetPhotoTextRow
            title="凭证"
            isEdit
            imgList={form.quantityFile}
            onChangeImg={(files) => change({ quantityFile: files.map(({ url }) => ({ name: url, url })) })}
          >
            <Text style={styles.hint}>请上传纸质登记凭证</Text>
          </SheetPhotoTextRow>
          <SheetInputRow
            title="备注"
            isEdit
            leftWidth={65}
            showData={form.remark}
            onChange={(remark) => change({ remark })}
          />
        </SheetGrid>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  sheet: { padding: spaces.edge },
  hint: { fontSize: fontSizes.note, color: grayTextColor },
});
