import { SearchableList } from '../../src/components/search/SearchableList';
import { navigate } from '../../src/navigation/navigate';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { suppliers } from '../service/data/suppliers';

/** Chooses a supplier for the screen named by `route`. */
export default function SupplierList({ route: { params } }: ScreenProps<'SupplierList'>) {
  const offered = suppliers.filter(({ supplierType }) => !params?.supplierType || supplierType === params.supplierType);
  return (
    <SearchableList
      data={offered.map((supplier) => ({ ...supplier, searchStr: supplier.supplierName }))}
      rowKey="supplierId"
      placeholder={`搜索${params?.name ?? '供应商'}`}
      onPress={({ supplierId, supplierName, contacts, phone }) => {
        params.onSelect?.({ contactUser: contacts, contactPhone: phone, supplierId, supplierName });
        if (params.route) navigate(params.route);
      }}
    />
  );
}
