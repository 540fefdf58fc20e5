import { useState } from 'react';
import { BottomBlockButton } from '~/components/controls/BottomBlockButton';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { fixedTypes } from './rules';
import { SearchedSuppliers } from './SearchedSuppliers';

/** Takes one of the company's suppliers into a project. */
export default function AddCompanySupplier({ route: { key, params } }: ScreenProps<'AddCompanySupplier'>) {
  const { supplier } = useStores();
  const { name = '供应商', type, projectId, callback } = params;
  const [list] = useState(() => supplier.fetchCompanyReceiptSupplierList({ type }));
  const [chosen, setChosen] = useState<SupplierRecord>();
  const [, run] = useRunning();
  const save = useSaving();

  const submit = () =>
    save({
      check: () => (chosen?.supplierId ? undefined : `请选择公司${name}`),
      send() {
        const types = fixedTypes({ ...params, onlyType: true }) ?? chosen?.supplierTypes;
        return supplier.addNewSupplier({ ...chosen, name: chosen?.supplierName, supplierTypes: types, projectId });
      },
      next() {
        closeScreen(key);
        if (chosen) callback?.(chosen);
      },
    });

  return (
    <>
      <SearchedSuppliers store={list} noun={name} chosenId={chosen?.supplierId} onPress={setChosen} />
      <BottomBlockButton text="保存" onPress={() => run(submit)} />
    </>
  );
}
