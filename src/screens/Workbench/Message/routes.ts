import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface MessageRouteParams {
  CompanyMessageCenterPage: undefined;
  SwitchCompanyList: undefined;
  NoticeDetailPage: { id: string };
  /** `time` is in milliseconds, from links as text. */
  PcOnlyDetailPage: { title?: string; time?: string | number };
}

export const messageRoutes: Routes<MessageRouteParams> = {
  CompanyMessageCenterPage: route(() => import('./CompanyMessageCenterPage'), {
    path: 'message/company',
    options: lightOptions('消息中心'),
  }),
  SwitchCompanyList: route(() => import('./SwitchCompanyList'), {
    path: 'message/switchCompany',
    options: darkOptions('切换公司'),
  }),
  NoticeDetailPage: route(() => import('./NoticeDetailPage'), {
    path: 'notice/detail',
    options: darkOptions('公告详情'),
  }),
  PcOnlyDetailPage: route(() => import('./PcOnlyDetailPage'), { path: 'message/pcOnly', options: darkOptions('详情') }),
};
