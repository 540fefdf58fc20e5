import type { SafetyRiskRouteParams } from '~/screens/Safety/Risk/routes';
import type { SafetyRisk } from '~/services/Safety/safety';
import { safety } from '../../service/Safety/safety';
import type { Samples } from '../types';

const { recordVOS, checkItemVOS } = safety['GET /office/app/check/record/listByProject/v1'](
  { projectId: 'p1' },
  { companyId: 'c1' },
) as SafetyRisk;

export const safetyRisk: Samples<SafetyRiskRouteParams> = {
  SafetyRiskCheckDetail: { id: checkItemVOS?.[0].id ?? '' },
  SafetyRiskDetail: { id: recordVOS?.[0].id ?? '' },
  SafetyRiskList: [
    { projectId: 'p1', projectName: '滨江花园三期' },
    { projectId: 'p3', projectName: '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）' },
  ],
  SafetyRiskProjects: undefined,
};
