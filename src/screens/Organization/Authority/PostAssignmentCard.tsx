import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Text } from '~/components/text/Text';
import type { PostAssignment } from '~/services/Organization/authority';
import { dangerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ExpandableTextRow } from './ExpandableTextRow';

interface PostAssignmentCardProps {
  post: PostAssignment;
  onEdit: () => void;
  onPerson: (userId: string) => void;
}

/** A post with its people and permissions. */
export const PostAssignmentCard = ({ post, onEdit, onPerson }: PostAssignmentCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.name}>{post.positionName}</Text>
      <Button onPress={onEdit} style={styles.edit}>
        编辑
      </Button>
    </View>
    <Line caption="已分配人员：">
      {post.udpVOs?.length ? (
        <View style={styles.people}>
          {post.udpVOs.map(({ userId, userName }) => (
            <TouchableOpacity key={userId} onPress={() => onPerson(userId)} hitSlop={4} accessibilityRole="button">
              <Text numberOfLines={1} style={styles.person}>
                {userName}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      ) : (
        <Nothing />
      )}
    </Line>
    <Line caption="已分配权限：">
      {post.moduleNames ? <ExpandableTextRow text={post.moduleNames} style={styles.rest} /> : <Nothing />}
    </Line>
  </View>
);

const Line = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text style={styles.caption}>{caption}</Text>
    {children}
  </View>
);

const Nothing = () => (
  <Text style={[styles.rest, styles.hint]}>
    <Text style={styles.nothing}>无</Text>(点击右上角编辑进入添加)
  </Text>
);

const styles = StyleSheet.create({
  card: { padding: spaces.m, gap: spaces.s, backgroundColor: whiteColor },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spaces.edge },
  name: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  edit: { minHeight: 32 },
  line: { flexDirection: 'row' },
  caption: { fontSize: fontSizes.body, lineHeight: 24, color: noteColor },
  rest: { flex: 1 },
  people: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: spaces.m },
  person: { width: 75, paddingRight: spaces.xs, fontSize: 16, lineHeight: 24, color: primaryColor },
  hint: { fontSize: fontSizes.note, lineHeight: 24, color: noteColor },
  nothing: { fontSize: 16, color: dangerColor },
});
