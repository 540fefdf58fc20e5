import type { BoardRouteParams } from '~/screens/DataCenter/Board/routes';
import type { ProjectHealthRouteParams } from '~/screens/DataCenter/Health/routes';
import type { HomeModulesRouteParams } from '~/screens/DataCenter/HomeModules/routes';
import { TABS } from '~/screens/DataCenter/Overview/materialCategories';
import type { ProjectDataRouteParams } from '~/screens/DataCenter/Overview/routes';
import type { DataCenterRecordRouteParams } from '~/screens/DataCenter/Records/routes';
import type { ReportRouteParams } from '~/screens/DataCenter/Report/routes';
import { handBack, type Samples } from '../types';

const project = { projectId: 'p1', projectName: '滨江花园三期', managementType: 1 };

export const dataCenter: Samples<
  BoardRouteParams &
    DataCenterRecordRouteParams &
    HomeModulesRouteParams &
    ProjectDataRouteParams &
    ProjectHealthRouteParams &
    ReportRouteParams
> = {
  BalanceRecord: [{ projectId: 'p1' }, { type: 1 }],
  BuildProject: {
    data: {
      projectAmount: 1,
      projects: [{ projectId: 'p1', projectName: '滨江花园三期', workerAmount: 6, dynamicAmount: 0 }],
    },
  },
  CompanyBoard: {},
  DataCenterInvoiceDetail: { id: 'iv3' },
  DataCenterInvoiceList: {},
  DataCenterLaborList: { projectId: 'p1' },
  DataCenterMaterialException: undefined,
  DataCenterMaterialList: { projectId: 'p1', categoryItem: TABS[2], status: TABS[2].status?.[1] },
  DataCenterOutputRecord: {},
  DataCenterSupplierDetail: { id: 's1', name: '杭州恒固钢材有限公司', supplierType: 4 },
  ExceptionContract: {
    exceptionList: [
      {
        id: 'ct6',
        contractName: '地下室防水工程分包合同',
        amountTaxTotal: 578000,
        payableAmount: 462400,
        payableAmountRed: true,
      },
    ],
  },
  HomeModuleEdit: [{ onRefresh: handBack }, { projectId: 'p1', projectName: '滨江花园三期' }],
  IncomeList: { projectId: 'p1' },
  ProjectDetails: [
    { projectId: 'p1', title: '滨江花园三期' },
    { projectId: 'p3', title: '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）' },
  ],
  ProjectHealthList: [{ isHealthy: 1 }, {}],
  ReportScreen: [
    { type: 'project', code: 'cost', title: '项目收支表' },
    { type: 'project', code: 'material', title: '材料采购对比表', projectId: 'p1' },
  ],
  WaitDealWork: {},
  WorkBenchProjectDetail: [project, { projectId: 'p2', projectName: '城西实验小学', managementType: 2 }],
};
