import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { addComment, type NewComment } from '~/services/Approval/approval';

/** Posts comments on approvals. */
export class CommentStore extends BaseStore {
  @observableRef accessor result: object = {};
  @observableRef accessor submitCommentLoading: LoadingFlag;

  @pageLoading('submitCommentLoading') async fetchSubmitComment(comment: NewComment) {
    const result = (await addComment(comment)) ?? {};
    this.keep({ result });
    return result;
  }
}
