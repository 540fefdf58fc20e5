import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { SiteProblem } from '~/services/Diary/diary';
import { lightOptions } from '~/theme/headers';

interface OfProject {
  /** The current one unless it says otherwise. */
  projectId?: string;
  projectName?: string;
}

interface Refreshing {
  /** Tells the lists behind that a diary was written or changed, and of which day it is now. */
  onRefresh?: (day?: string) => unknown;
}

export interface DiaryWriteRouteParams {
  /** With an `id` it changes that diary. */
  DiaryCreateOrEdit: (OfProject & Refreshing & { date?: string; id?: string }) | undefined;
  DiaryHome: OfProject | undefined;
  /** The diary of the `id`, or what the recorder wrote on the day. */
  DiaryPersonalDetail: Refreshing & {
    id?: string;
    recorderId?: string;
    projectId?: string;
    date?: string;
    userName?: string;
  };
  DiaryResult: Refreshing & { id: string };
  /** `currentInfo` is the problem to edit, or holds but the number of a new one. */
  OtherProblemCreate: OfProject & { currentInfo: SiteProblem; callBackInfo: (problem: SiteProblem) => void };
  SynchProblemList: {
    /** The day's orders. */
    synchroData: readonly SiteProblem[];
    /** The diary's problems, whatever they come from. */
    initSelectList: readonly SiteProblem[];
    callBack: (problems: SiteProblem[]) => void;
  };
}

export const diaryWriteRoutes: Routes<DiaryWriteRouteParams> = {
  DiaryCreateOrEdit: route(() => import('./DiaryCreateOrEdit'), {
    options: (props) => lightOptions(props.route.params.id ? '修改施工日志' : '写施工日志')(props),
  }),
  DiaryHome: route(() => import('./DiaryHome'), { path: 'diary/index', options: lightOptions('施工日志') }),
  DiaryPersonalDetail: route(() => import('./DiaryPersonalDetail'), {
    options: (props) => lightOptions(`${props.route.params.userName || '我'}的施工日志`)(props),
  }),
  DiaryResult: route(() => import('./DiaryResult'), { options: { headerShown: false } }),
  OtherProblemCreate: route(() => import('./OtherProblemCreate'), { options: lightOptions('现场问题') }),
  SynchProblemList: route(() => import('./SynchProblemList'), { options: lightOptions('选择同步问题') }),
};
