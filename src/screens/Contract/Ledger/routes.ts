import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ContractDetailRecord } from '~/services/Contract/contract';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface ContractAttachment {
  name?: string | null;
  realUrl: string;
}

/** `type` is 1 for the contracts with the client, 2 for those that are paid for. */
interface ContractSide {
  type?: number | string;
  projectId?: string;
}

/** Without one, the contract that was loaded last as the screen opens. */
interface OfContract {
  contract?: ContractDetailRecord;
}

export interface ContractRouteParams {
  /** A link names the contract in place of its files. */
  ContractAttachments: { items?: readonly ContractAttachment[]; id?: string };
  ContractDetail: {
    id: string;
    category?: number | null;
    pageSource?: 'ContractLedger' | 'HistoryContract' | 'ContractOperationRecord';
    onRefresh?: () => unknown;
  };
  ContractLedger: { projectId?: string; category?: number; status?: readonly number[] };
  ContractList: ContractSide;
  ContractManage: ContractSide;
  ContractOperationRecord: OfContract;
  ContractProjectSelect: { type: string };
  ContractSignList: undefined;
  ContractSignSearch: undefined;
  /** `pageType` 0 lists the earlier versions, any other the supplements. */
  HistoryContract: OfContract & { pageType?: number | string; title?: string; onRefresh?: () => unknown };
  SubContractDetail: { id: string; title?: string; isApprovalDetail?: boolean };
}

export const contractRoutes: Routes<ContractRouteParams> = {
  ContractAttachments: route(() => import('./papers/AttachmentListScreen'), {
    path: 'contract/attachments',
    options: lightOptions('合同附件'),
  }),
  ContractDetail: route(() => import('./detail/ContractDetail'), { options: lightOptions('合同详情') }),
  ContractLedger: route(() => import('./lists/ContractLedger'), {
    path: 'contract/index',
    options: lightOptions('合同台账'),
  }),
  ContractList: route(() => import('./lists/ContractList'), { options: { title: '甲方合同' } }),
  ContractManage: route(() => import('./lists/ContractManage'), { options: darkOptions('支出合同') }),
  ContractOperationRecord: route(() => import('./detail/ContractOperationRecord'), {
    options: darkOptions('操作记录'),
  }),
  ContractProjectSelect: route(() => import('./lists/ContractProjectSelect'), {
    path: 'contract/projects',
    options: { title: '选择项目' },
  }),
  ContractSignList: route(() => import('./lists/ContractSignList'), {
    path: 'contract/sign',
    options: darkOptions('签署合同'),
  }),
  ContractSignSearch: route(() => import('./lists/ContractSignSearch'), { options: { headerShown: false } }),
  HistoryContract: route(() => import('./detail/HistoryContract'), {
    options: (props) => darkOptions(props.route.params.title || '历史合同')(props),
  }),
  SubContractDetail: route(() => import('./papers/SubContractDetailScreen'), {
    path: 'contract/subDetail',
    options: (props) => lightOptions(`${props.route.params.title || '合同'}详情`)(props),
  }),
};
