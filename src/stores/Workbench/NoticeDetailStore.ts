import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { getNoticeDetail, type NoticeRecord } from '~/services/Workbench/notice';

export class NoticeDetailStore extends BaseStore {
  @observableRef accessor noticeDetailData: NoticeRecord = {};
  @observableRef accessor noticeDetailLoading: LoadingFlag;

  @pageLoading('noticeDetailLoading')
  async fetchNoticeDetail(id: string) {
    const notice = (await getNoticeDetail(id)) ?? {};
    this.keep({ noticeDetailData: notice });
    return notice;
  }
}
