import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TemplateFile } from '~/services/Contract/contract';
import type { TemplateNode } from '~/stores/Contract/contractTrees';
import { darkOptions } from '~/theme/headers';

export interface ContractTemplateRouteParams {
  ContractTemplate: undefined;
  /** With `isSystem` the list holds templates only, and shows what each is for. */
  ContractTemplateList: { list?: readonly TemplateNode[]; isSystem?: boolean };
  ContractTemplatePreview: { template: TemplateFile };
  ContractTemplateUpload: undefined;
}

export const contractTemplateRoutes: Routes<ContractTemplateRouteParams> = {
  ContractTemplate: route(() => import('./ContractTemplate'), {
    path: 'contract/contractTemplate',
    options: darkOptions('合同模板'),
  }),
  ContractTemplateList: route(() => import('./ContractTemplateList'), { options: darkOptions('合同模板') }),
  ContractTemplatePreview: route(() => import('./ContractTemplatePreview'), { options: darkOptions('预览模板') }),
  ContractTemplateUpload: route(() => import('./ContractTemplateUpload'), { options: darkOptions('新增模板') }),
};
