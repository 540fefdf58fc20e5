import type { ContractPickerParams } from '~/components/form/business/ContractSelectField';
import type { PagedListStore } from '~/framework/PagedListStore';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { SubjectSelectParams } from '~/screens/Material/shared/pickerParams';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { darkOptions, lightOptions } from '~/theme/headers';
import type { LineTicks } from './ticks';

type Items = PagedListStore<ContractMaterialLine>;

interface ItemSource {
  /** The project's leased items unless given. */
  store?: Items;
  projectId?: string;
  /** The rows are materials that wait to be purchased. */
  isPurchaseRequisitions?: boolean;
}

export interface ContractPickerRouteParams {
  ContractMaterialSearch: ItemSource & {
    /** Those of the list that is searched. */
    ticks?: LineTicks;
  };
  ContractMaterialSelectList: ItemSource & {
    searchStore?: Items;
    selectList?: readonly ContractMaterialLine[];
    onSelectList?: (list: readonly ContractMaterialLine[]) => void;
    titleName?: string;
    descTitle?: string;
  };
  SelectContract: ContractPickerParams & { multiple?: boolean };
  SelectSubject: SubjectSelectParams;
}

export const contractPickerRoutes: Routes<ContractPickerRouteParams> = {
  ContractMaterialSearch: route(() => import('./ContractMaterialSearch'), { options: { headerShown: false } }),
  ContractMaterialSelectList: route(() => import('./ContractMaterialSelectList'), {
    options: (props) => darkOptions(props.route.params.titleName ?? '')(props),
  }),
  SelectContract: route(() => import('./SelectContract'), { options: lightOptions('选择合同') }),
  SelectSubject: route(() => import('./SelectSubject'), { options: lightOptions('选择材料类目') }),
};
