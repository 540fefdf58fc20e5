import { route } from '../../navigation/route';
import type { Routes } from '../../navigation/types';
import type { ApprovalInstance } from '../../services/workflow';
import { lightOptions } from '../../theme/headers';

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

/** A link brings texts, and "false" must not sign a contract. */
export const modesOf = ({ isSign, update }: ContractRequestRouteParams['ContractRequest']) => ({
  isSign: String(isSign) === 'true',
  update: String(update) === 'true',
});

export const contractRequestRoutes: Routes<ContractRequestRouteParams> = {
  ContractRequest: route(() => import('./ContractRequest'), {
    path: 'contract/contractRequest',
    options: (props) => {
      const { isSign, update } = modesOf(props.route.params);
      return lightOptions(update ? '修改合同' : isSign ? '合同签署' : '合同审批')(props);
    },
  }),
};
