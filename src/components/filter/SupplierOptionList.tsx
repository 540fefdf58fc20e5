import { getSupplierList, type SupplierOption, type SupplierQuery } from '~/services/Organization/organization';
import type { OptionListProps } from '../lists/OptionList';
import { AsyncOptionList } from './AsyncOptionList';

interface SupplierOptionListProps extends SupplierQuery, Omit<OptionListProps<SupplierOption>, 'list'> {
  /** What the suppliers are called here, such as "出租商". */
  supplierNameKey?: string;
}

/** One supplier of the project, found by its name, its pinyin or its initials. */
export const SupplierOptionList = ({
  type = 2,
  projectId,
  supplierType,
  supplierNameKey = '供应商',
  ...rest
}: SupplierOptionListProps) => (
  <AsyncOptionList
    {...rest}
    api={getSupplierList}
    params={{ type, projectId, supplierType }}
    placeholder={`搜索${supplierNameKey}`}
    labelKey="supplierName"
    rowKey="supplierId"
    searchExtraKeys={['nameSpell', 'nameSpellHead']}
    renderItem={undefined}
  />
);
