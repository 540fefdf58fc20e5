import type { ProjectProfile, ProjectStageItem } from '~/services/Organization/project';
import formatAmountInWords from '~/utils/amounts';
import { company } from '../data/company';
import { daysAgo } from '../data/dates';
import { fileUrl } from '../data/files';
import { people } from '../data/people';
import { accountOf } from '../data/projectFigures';
import { projects, type SampleProject } from '../data/projects';
import type { Endpoints } from '../types';

interface Progress extends Pick<ProjectStageItem, 'stage' | 'stageName' | 'proportion'> {
  leader: string;
  cost?: number;
}

const progress: Record<string, Progress> = {
  p1: { stage: '003', stageName: '在建', proportion: 62, leader: 'u1', cost: 186_540_000 },
  p2: { stage: '003', stageName: '在建', proportion: 33, leader: 'u3', cost: 73_268_500.5 },
  p3: { stage: '005', stageName: '停工', proportion: 79, leader: 'u12', cost: 1_204_880_000 },
  p4: { stage: '004', stageName: '完工', proportion: 100, leader: 'u12' },
};

/** Whatever was only just created. */
const start: Progress = { stage: '002', stageName: '立项', proportion: 0, leader: 'u1' };

const leaderOf = (project: SampleProject) => {
  const { leader } = progress[project.id] ?? start;
  const { userName, phone } = people.find(({ userId }) => userId === leader) ?? people[0];
  return { projectLeader: userName, leaderPhone: phone };
};

const item = (project: SampleProject): ProjectStageItem => {
  const { leader: _, cost: __, ...stage } = progress[project.id] ?? start;
  const { surplusDays: remainingDays } = accountOf(project.id);
  return { id: project.id, name: project.name, ...stage, remainingDays, ...leaderOf(project) };
};

const profile = (project: SampleProject): ProjectProfile => {
  const { stageName, cost } = progress[project.id] ?? start;
  const { begunAgo, totalDays } = accountOf(project.id);
  return {
    name: project.fullName,
    companyName: company.name,
    businessLicenseNo: '91330100MA27XKQ51B',
    projectTypeName: '房屋建筑工程',
    managementTypeName: '自营',
    stageName,
    contractCostText: cost ? `${cost.toLocaleString('zh-CN')}元` : '',
    contractCostChinese: cost ? String(formatAmountInWords(cost)) : '',
    projectAddress: project.address,
    constructLicenseNo: cost ? '330110202603120101' : '',
    constructLicenseUrl: cost ? fileUrl('建筑工程施工许可证.jpg') : '',
    startDate: totalDays ? daysAgo(begunAgo) : null,
    finishDate: totalDays ? daysAgo(begunAgo - totalDays) : null,
    ...leaderOf(project),
    unitsVOS: cost
      ? [
          { unitsName: '杭州滨江城市建设发展有限公司', corpCode: '91330108MA2B0C7T3X', unitsTypeText: '建设单位' },
          { unitsName: company.name, corpCode: '91330100MA27XKQ51B', unitsTypeText: '施工总承包单位' },
          { unitsName: '浙江明正工程监理咨询有限公司', corpCode: '913300007265921163', unitsTypeText: '监理单位' },
        ]
      : null,
  };
};

const projectsOf = (companyId: string) => (companyId === company.id ? projects : []);

export const project: Endpoints = {
  'POST /organization/app/project/listByStage/v1': ({ companyId, stage }) =>
    projectsOf(companyId)
      .map(item)
      .filter((one) => !stage || one.stage === stage),
  'GET /organization/app/project/getProjectUnit/v1': ({ id }) => {
    const found = projects.find((one) => one.id === id);
    return found && profile(found);
  },
  'GET /organization/app/project/list/v1': ({ companyId }) =>
    projectsOf(companyId).map(({ id, name }) => ({ projectId: id, projectName: name })),
  'GET /auth/resource/getProjectByRes': () => projects.slice(0, 3).map(({ id, name }) => ({ id, name })),
};
