import { useState } from 'react';
import { BottomBlockButton } from '~/components/controls/BottomBlockButton';
import { useRunning } from '~/components/hooks/useRunning';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierRecord } from '~/services/supplier';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { fixedTypes } from './rules';
import { SearchedSuppliers } from './SearchedSuppliers';

/** Takes one of the company's suppliers into a project. */
export default function AddCompanySupplier({ route: { key, params } }: ScreenProps<'AddCompanySupplier'>) {
  const { supplier } = useStores();
  const { name = '供应商', type, projectId, callback } = params;
  const [list] = useState(() => supplier.fetchCompanyReceiptSupplierList({ type }));
  const [chosen, setChosen] = useState<SupplierRecord>();
  const [, run] = useRunning();

  const save = async () => {
    if (!chosen?.supplierId) return Toast.show(`请选择公司${name}`);
    const types = fixedTypes({ ...params, onlyType: true }) ?? chosen.supplierTypes;
    await supplier.addNewSupplier({ ...chosen, name: chosen.supplierName, supplierTypes: types, projectId });
    closeScreen(key);
    callback?.(chosen);
  };

  return (
    <>
      <SearchedSuppliers store={list} noun={name} chosenId={chosen?.supplierId} onPress={setChosen} />
      <BottomBlockButton text="保存" onPress={() => run(save)} />
    </>
  );
}
