import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import { darkOptions, lightOptions } from '~/theme/headers';
import type { UploadedFile } from '~/utils/files';

/** Whose open problems are counted. */
export interface ProblemFilter {
  queryType?: string;
  projectId?: string;
}

export interface CircleRouteParams {
  CircleIndex: undefined;
  CirclePublish:
    | {
        /** What is shared: a note, or a photo from the camera. */
        data?: { id?: string; content?: string | null; photos?: readonly (UploadedFile | string)[] | null };
        type?: 'watermark';
        isShare?: boolean;
        /** The post begins with it, and can go to another. */
        project?: SelectedProject;
      }
    | undefined;
  CirclePerson: { userId: string; username?: string };
  CircleMessage: undefined;
  CircleDetail: { id: string };
  CircleList: ProblemFilter & {
    title?: string;
    /** Heads the list, and leads to the people who have such problems. */
    info?: string;
    query?: object;
  };
  CirclePersonTotal: ProblemFilter;
}

export const circleRoutes: Routes<CircleRouteParams> = {
  CircleIndex: route(() => import('./CircleIndex'), { path: 'circle/index', options: darkOptions('工地圈') }),
  CirclePublish: route(() => import('./CirclePublish'), {
    options: (props) => lightOptions(props.route.params?.isShare ? '分享至工地圈' : '发布工地圈')(props),
  }),
  CirclePerson: route(() => import('./CirclePerson'), {
    options: (props) => darkOptions(props.route.params.username || '个人中心')(props),
  }),
  CircleMessage: route(() => import('./CircleMessage'), { options: darkOptions('消息') }),
  CircleDetail: route(() => import('./CircleDetail'), { options: darkOptions('消息详情') }),
  CircleList: route(() => import('./CircleList'), {
    options: (props) => lightOptions(props.route.params?.title || '未整改问题')(props),
  }),
  CirclePersonTotal: route(() => import('./CirclePersonTotal'), { options: darkOptions('未整改人员统计') }),
};
