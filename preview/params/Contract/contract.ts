import type { ContactSheetRouteParams } from '~/screens/Contract/ContactSheet/routes';
import type { ContractRouteParams } from '~/screens/Contract/Ledger/routes';
import type { ContractPickerRouteParams } from '~/screens/Contract/Picker/routes';
import type { ContractRequestRouteParams } from '~/screens/Contract/Request/routes';
import type { ContractTemplateRouteParams } from '~/screens/Contract/Template/routes';
import { contractOf, contracts } from '../../service/data/contracts';
import { fileUrl } from '../../service/data/files';
import { handBack, type Samples } from '../types';

const { budgetContractsLogsList } = contracts.find('ct1');
const historyContractsList = [{ ...contractOf(contracts.find('ct13')), budgetMaterialList: [], defaultClause: '' }];
const template = {
  fileName: '钢材采购合同.pdf',
  fileUrl: fileUrl('钢材采购合同.pdf'),
  instructions: '适用于大宗材料的采购。',
};
const templateNode = { key: 'file' as const, value: template };

export const contract: Samples<
  ContactSheetRouteParams &
    ContractRouteParams &
    ContractPickerRouteParams &
    ContractRequestRouteParams &
    ContractTemplateRouteParams
> = {
  ContactCreate: [{}, { id: 'contact7', onRefresh: handBack }],
  ContactSheetDetail: { id: 'contact7' },
  ContactSheetList: undefined,
  ContractAttachments: { id: 'ct1' },
  ContractDetail: [{ id: 'ct1' }, { id: 'ct4' }, { id: 'ct6' }, { id: 'ct8' }],
  ContractLedger: {},
  ContractList: { type: 1 },
  ContractManage: { type: 2 },
  ContractMaterialSearch: {},
  ContractMaterialSelectList: { titleName: '从工程预算计划添加', descTitle: '请添加租赁信息', onSelectList: handBack },
  ContractOperationRecord: { contract: { budgetContractsLogsList } },
  ContractProjectSelect: { type: '2' },
  ContractRequest: [{}, { id: 'ct9', isSign: true }, { id: 'ct14', update: true }, { id: 'ct6', update: true }],
  ContractSignList: undefined,
  ContractSignSearch: undefined,
  ContractTemplate: undefined,
  ContractTemplateList: [
    { list: [{ key: '劳务', value: [] }, templateNode] },
    { list: [templateNode], isSystem: true },
  ],
  ContractTemplatePreview: { template },
  ContractTemplateUpload: undefined,
  HistoryContract: { pageType: 0, title: '历史合同', contract: { historyContractsList } },
  SelectContract: { projectId: 'p1', effectiveStatus: 1, onConfirm: handBack },
  SelectSubject: { projectId: 'p1', callBack: handBack },
  SubContractDetail: [
    { id: 'ct12', title: '补充合同' },
    { id: 'ct1', isApprovalDetail: true },
  ],
};
