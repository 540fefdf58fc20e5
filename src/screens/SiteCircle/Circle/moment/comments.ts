import type { MomentComment } from '~/services/SiteCircle/siteCircle';

export interface Reply {
  comment: MomentComment;
  parent: MomentComment;
}

/** All that was answered to a comment, each with what it answers, in reading order. */
export const repliesTo = (comment: MomentComment): Reply[] =>
  (comment.comments ?? []).flatMap((reply) => [{ comment: reply, parent: comment }, ...repliesTo(reply)]);
