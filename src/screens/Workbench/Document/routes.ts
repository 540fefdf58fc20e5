import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { DocRecord } from '~/services/Workbench/document';
import { lightOptions } from '~/theme/headers';

interface DocCreateParams {
  /** Called when the document is registered. */
  onRefresh?: () => unknown;
}

export interface DocumentRouteParams {
  ReceiveDocList: undefined;
  SendDocList: undefined;
  ReceiveDocCreate: DocCreateParams;
  SendDocCreate: DocCreateParams;
  /** Shows either kind; links carry `isReceiveRoute` as text. */
  ReceiveDocDetails: { id: string; isReceiveRoute?: boolean | string };
  ReceiveReader: { detail?: Partial<DocRecord> };
}

const list = () => import('./DocList');
const form = () => import('./DocCreate');

export const documentRoutes: Routes<DocumentRouteParams> = {
  ReceiveDocList: route(list, { path: 'document/received', options: lightOptions('收文') }),
  SendDocList: route(list, { path: 'document/sent', options: lightOptions('发文') }),
  ReceiveDocCreate: route(form, { options: lightOptions('新增收文登记') }),
  SendDocCreate: route(form, { options: lightOptions('新增发文登记') }),
  ReceiveDocDetails: route(() => import('./ReceiveDocDetails'), {
    path: 'document/detail',
    options: (props) =>
      lightOptions(String(props.route.params.isReceiveRoute) === 'true' ? '查看收文登记' : '查看发文登记')(props),
  }),
  ReceiveReader: route(() => import('./ReceiveReader'), { options: lightOptions('传阅人员') }),
};
