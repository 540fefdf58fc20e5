import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface SafetyRiskRouteParams {
  SafetyRiskCheckDetail: { id: string };
  SafetyRiskDetail: { id: string };
  SafetyRiskList: { projectId?: string; projectName?: string };
  SafetyRiskProjects: undefined;
}

export const safetyRiskRoutes: Routes<SafetyRiskRouteParams> = {
  SafetyRiskCheckDetail: route(() => import('./SafetyRiskCheckDetail'), { options: lightOptions('检查超时') }),
  SafetyRiskDetail: route(() => import('./SafetyRiskDetail'), { options: lightOptions('安全检查') }),
  SafetyRiskList: route(() => import('./SafetyRiskList'), {
    options: (props) => lightOptions(props.route.params.projectName || '安全总览')(props),
  }),
  SafetyRiskProjects: route(() => import('./SafetyRiskProjects'), {
    path: 'safety/risks',
    options: lightOptions('安全风险'),
  }),
};
