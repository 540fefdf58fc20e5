import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions, type HeaderProps, lightOptions } from '~/theme/headers';

interface LogProject {
  projectId?: string;
  projectName?: string;
}

export interface ConstructionLogRouteParams {
  ConstructionLogCalendar: LogProject | undefined;
  ConstructionLogDetail: { id: string; projectName?: string };
  ConstructionLogList: LogProject;
  ConstructionLogOverview: undefined;
  /** `userName` is the title. */
  ConstructionLogPersonList: LogProject & { userId: string; userName?: string };
  ConstructionLogPersonSelected: LogProject;
  DiaryCreateOrEditOld: LogProject & {
    /** The day to write about; today unless it is given. */
    date?: string;
    /** Whether the form starts with the weather of now. */
    isToday?: boolean;
    /** Changes the log of this id. */
    isEdit?: boolean;
    id?: string;
    /** Called once it is saved. */
    callback?: () => void;
  };
  /** Shows a log as the service prints it. */
  DiaryDetailPreviewNew: { url: string; projectName?: string };
}

const ofProject =
  (otherwise: string, look = darkOptions) =>
  (props: HeaderProps<LogProject>) =>
    look(props.route.params.projectName || otherwise)(props);

export const constructionLogRoutes: Routes<ConstructionLogRouteParams> = {
  ConstructionLogCalendar: route(() => import('./ConstructionLogCalendar'), {
    path: 'constructionLog/calendar',
    options: darkOptions('施工日志'),
  }),
  ConstructionLogDetail: route(() => import('./ConstructionLogDetail'), {
    options: ofProject('施工日志详情', lightOptions),
  }),
  ConstructionLogList: route(() => import('./ConstructionLogList'), { options: ofProject('施工日志') }),
  ConstructionLogOverview: route(() => import('./ConstructionLogOverview'), {
    path: 'constructionLog/overview',
    options: lightOptions('施工日志总览'),
  }),
  ConstructionLogPersonList: route(() => import('./ConstructionLogPersonList'), {
    options: (props) => darkOptions(props.route.params.userName || '施工日志')(props),
  }),
  ConstructionLogPersonSelected: route(() => import('./ConstructionLogPersonSelected'), {
    options: darkOptions('按人查询'),
  }),
  DiaryCreateOrEditOld: route(() => import('./DiaryCreateOrEditOld'), {
    options: ofProject('新建施工日志', lightOptions),
  }),
  DiaryDetailPreviewNew: route(() => import('./DiaryDetailPreviewNew'), {
    options: ofProject('施工日志详情', lightOptions),
  }),
};
