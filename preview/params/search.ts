import type { SearchRouteParams } from '~/screens/Common/Search/routes';
import type { Samples } from './types';

export const search: Samples<SearchRouteParams> = {
  SearchList: [
    { placeholder: '搜索同事' },
    { remote: true, placeholder: '请输入合同名称', defaultValue: '钢筋', cacheKey: 'ContractCacheKey' },
  ],
  SearchPaymentList: { placeholder: '搜索供应商' },
};
