import type { MessageRouteParams } from '~/screens/Workbench/Message/routes';
import type { Samples } from '../types';

export const message: Samples<MessageRouteParams> = {
  CompanyMessageCenterPage: undefined,
  SwitchCompanyList: undefined,
  NoticeDetailPage: [{ id: 'notice-1' }, { id: 'notice-3' }],
  PcOnlyDetailPage: { title: '城北安置房项目的投标文件待上传', time: '1790000000000' },
};
