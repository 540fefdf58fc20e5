import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import type { CircleMoment, MomentComment } from '~/services/SiteCircle/siteCircle';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { useCircleActions } from '../CircleContext';
import { CommentItem } from '../CommentItem';
import { repliesTo } from './comments';

/** What was said under a moment: the first few, and the rest on demand. */
export function MomentCommentList({ data }: { data: CircleMoment }) {
  const { onComment, onDeleteComment, onPerson } = useCircleActions();
  const [open, setOpen] = useState<Readonly<Record<string, boolean>>>({});
  const [, run] = useRunning();
  const comments = data.comment ?? [];
  const toggle = (id: string) => setOpen({ ...open, [id]: !open[id] });

  const press = (comment: MomentComment) =>
    run(async () => {
      if (!comment.self) return onComment(comment);
      const choice = await showActionSheet({ options: ['删除评论', '取消'], destructiveIndex: 0, cancelIndex: 1 });
      if (choice === 0) await onDeleteComment(comment);
    });

  return (
    <View style={styles.panel}>
      {comments.slice(0, open[data.id] ? undefined : 3).map((comment) => {
        const replies = repliesTo(comment);
        return (
          <View key={comment.id}>
            <CommentItem isComment item={comment} onPress={press} onPerson={onPerson} />
            <View style={styles.thread}>
              {replies.slice(0, open[comment.id] ? undefined : 2).map((reply) => (
                <CommentItem
                  key={reply.comment.id}
                  isComment
                  item={reply.comment}
                  parent={reply.parent}
                  onPress={press}
                />
              ))}
              <Toggle count={replies.length + 1} isOpen={open[comment.id]} onPress={() => toggle(comment.id)} />
            </View>
          </View>
        );
      })}
      <Toggle count={comments.length} isOpen={open[data.id]} onPress={() => toggle(data.id)} />
    </View>
  );
}

const Toggle = ({ count, isOpen, onPress }: { count: number; isOpen?: boolean; onPress: () => void }) =>
  count > 3 ? (
    <Text style={styles.toggle} onPress={onPress} accessibilityRole="button">
      {isOpen ? '收起回复 ↑' : `共${count}条回复 ↓`}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  panel: { paddingHorizontal: spaces.s, borderRadius: 4, backgroundColor: '#F6F7F9' },
  thread: { paddingLeft: spaces.m },
  toggle: { paddingVertical: spaces.s, fontSize: fontSizes.note, color: primaryColor },
});
