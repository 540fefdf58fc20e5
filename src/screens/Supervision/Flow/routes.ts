/*
 * Declares which parameters the flow supervision screens take and registers each of them with its
 * header. The screens sit behind dynamic imports, so registering them here doesn't load their
 * modules. Some titles are fixed, others are put together from the parameters of the route.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { FlowNode } from '~/services/Supervision/businessFlow';
import type { FlowNodeQuery } from '~/services/Supervision/supervise';
import { lightOptions } from '~/theme/headers';

/**
 * Titles and names may be null as well as missing, so the code that reads them has to cope with
 * both.
 */
type Text = string | null;

export interface FlowSupervisionRouteParams {
  /** What went wrong at one node today. */
  ExceptionTodayDetail: { title: string; projectId?: string; flowId?: Text };
  HistoryExceptionPersonList: { projectId?: string };
  /** What ever went wrong at one node. */
  SingleDetailt: { data: FlowNodeQuery; title?: Text };
  /**
   * The node's fields are picked from `FlowNode`, so a change of their types there reaches this
   * screen too.
   */
  SuperviseExceptionList: { projectId?: string; type: string } & Pick<FlowNode, 'nodeType' | 'hasOrder' | 'label'>;
  SuperviseFlowList: { title?: string; type: string; projectId?: string };
  /** Without a project it is about the current one. */
  Supervision: { projectId?: string; projectName?: Text };
  ToDayExceptionPersonList: { projectId?: string };
}

/**
 * Shared by both detail screens: a title 审批 gives 审批异常详情, none gives 异常详情 alone. `lightOptions`
 * returns a function of the props, hence the second call.
 */
const detailOptions = (props: { route: { params: { title?: Text } } }) =>
  lightOptions(`${props.route.params.title ?? ''}异常详情`)(props);

export const flowSupervisionRoutes: Routes<FlowSupervisionRouteParams> = {
  ExceptionTodayDetail: route(() => import('./ExceptionTodayDetail'), { options: detailOptions }),
  HistoryExceptionPersonList: route(() => import('./HistoryExceptionPersonList'), {
    options: lightOptions('历史异常人员'),
  }),
  SingleDetailt: route(() => import('./SingleDetailt'), { options: detailOptions }),
  SuperviseExceptionList: route(() => import('./SuperviseExceptionList'), {
    options: (props) => lightOptions(`${props.route.params.label ?? ''}环节`, {}, true)(props),
  }),
  SuperviseFlowList: route(() => import('./SuperviseFlowList'), {
    // `||` lets an empty title fall back to 业务流 as well, not only a missing one.
    options: (props) => lightOptions(props.route.params.title || '业务流', {}, true)(props),
  }),
  Supervision: route(() => import('./Supervision'), { options: lightOptions('加载中…') }),
  ToDayExceptionPersonList: route(() => import('./ToDayExceptionPersonList'), {
    options: lightOptions('当天异常人员'),
  }),
};
