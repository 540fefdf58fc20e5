import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { backTo, closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import type { ReceivingSetting } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { accepts } from './rules';
import { SearchedSuppliers } from './SearchedSuppliers';

/** Chooses a supplier for a form, or the one whose goods are to be received. */
export default observer(function SupplierList({ route: { key, params } }: ScreenProps<'SupplierList'>) {
  const { supplier, receivingMaterialStore } = useStores();
  const { route: caller, onSelect, name = '供应商', supplierType, supplierTypes: types, type } = params;
  const { projectId, projectName } = useFormProject(params);
  /** A caller may ask for the company's. */
  const listed = caller ? params.projectId : projectId;
  const [list] = useState(() =>
    supplier.fetchCompanyReceiptSupplierList({ supplierType, supplierTypes: types, type, projectId: listed }),
  );
  /** Each added supplier starts the list and its search afresh. */
  const [additions, setAdditions] = useState(0);
  const setting = useRef<Promise<ReceivingSetting | undefined>>(undefined);
  const [, run] = useRunning();
  const here = useHere();

  useEffect(() => {
    quietly(supplier.fetchTlementSetting());
  }, [supplier]);
  useEffect(() => {
    if (!caller) setting.current = receivingMaterialStore.getReceivingOrderSetting(projectId).catch(() => undefined);
  }, [caller, receivingMaterialStore, projectId]);

  const choose = (chosen: SupplierRecord) =>
    run(async () => {
      if (!accepts(chosen)) return;
      if (onSelect) {
        onSelect(chosen);
        return caller ? backTo(caller) || closeScreen(key) : closeScreen(key);
      }
      const getSetting = async () =>
        (await setting.current) ?? receivingMaterialStore.getReceivingOrderSetting(projectId);
      const { needTotalImage } = await here(getSetting());
      const goods = { supplierName: chosen.supplierName, supplierId: chosen.supplierId, projectId, projectName };
      navigate(needTotalImage ? 'PrepareShoot' : 'SupplierMaterialMain', goods);
    });

  const add = (screen: 'SupplierAdd' | 'AddCompanySupplier') => {
    const { allType, onlyType } = params;
    const callback = (added: SupplierRecord) => {
      setAdditions((count) => count + 1);
      choose(added);
    };
    // The supplier joins the project whose list this is.
    navigate(screen, { supplierType, type, allType, onlyType, name, projectId: listed, callback });
  };
  useHeaderButton('手动添加', () => add('SupplierAdd'));

  return (
    <>
      <SearchedSuppliers
        key={additions}
        marksDisabled
        store={list}
        noun={name}
        chosenId={params.supplierId}
        onPress={choose}
      />
      {caller && (listed || supplier.supplierManage !== 1) ? (
        <FooterButton bordered text={`查看公司${name}`} onPress={() => add('AddCompanySupplier')} />
      ) : null}
    </>
  );
});
