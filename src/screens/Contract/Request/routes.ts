import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ApprovalInstance } from '~/services/Approval/approval';
import { lightOptions } from '~/theme/headers';

export interface ContractRequestRouteParams {
  ContractRequest: {
    /** The contract to sign or to change. */
    id?: string;
    /** Signs at once, without an approval. */
    isSign?: boolean;
    update?: boolean;
    /** The approval whose contract is requested anew. */
    approveData?: ApprovalInstance;
    reset?: boolean;
    onRefresh?: () => unknown;
  };
}

export const contractRequestRoutes: Routes<ContractRequestRouteParams> = {
  ContractRequest: route(() => import('./ContractRequest'), {
    path: 'contract/contractRequest',
    options: (props) => {
      const { isSign, update } = props.route.params;
      return lightOptions(`${update}` === 'true' ? '修改合同' : `${isSign}` === 'true' ? '合同签署' : '合同审批')(
        props,
      );
    },
  }),
};
