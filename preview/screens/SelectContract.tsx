import { SearchableList } from '../../src/components/search/SearchableList';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { suppliers } from '../service/data/suppliers';

const names = [
  '螺纹钢采购合同',
  '商品混凝土供应合同',
  '外墙保温砂浆及配套辅材年度框架采购合同（含二次搬运与现场卸货）',
  '塔式起重机租赁合同',
];

const contracts = names.map((contractName, i) => ({
  id: `ct${i + 1}`,
  contractName,
  searchStr: contractName,
  partyBUnit: suppliers[i].supplierName,
}));

/** Chooses one of the project's contracts. */
export default function SelectContract({ navigation, route }: ScreenProps<'SelectContract'>) {
  return (
    <SearchableList
      data={contracts}
      placeholder="请输入合同名称"
      onPress={({ searchStr: _, ...contract }) => {
        route.params.onConfirm?.(contract);
        navigation.goBack();
      }}
    />
  );
}
