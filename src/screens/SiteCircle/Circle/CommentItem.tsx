import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { handlePreviewImage } from '~/components/media/previews';
import { ExpandableText } from '~/components/text/ExpandableText';
import { Text } from '~/components/text/Text';
import { getDate } from '~/screens/SiteCircle/shared/dayLabel';
import type { MomentComment, MomentMessage, MomentPerson } from '~/services/SiteCircle/siteCircle';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { addressOf } from '~/utils/files';

interface CommentProps {
  isComment: true;
  item: MomentComment;
  /** The comment that it answers. */
  parent?: MomentComment;
  onPress: (comment: MomentComment) => void;
  onPerson?: (person: MomentPerson) => void;
}

interface MessageProps {
  isComment?: false;
  item: MomentMessage;
  onPress: (message: MomentMessage) => void;
}

/** A comment under a moment, or a message about one. */
export const CommentItem = (props: CommentProps | MessageProps) =>
  props.isComment ? <Comment {...props} /> : <Message {...props} />;

const Comment = ({ item, parent, onPress, onPerson }: CommentProps) => (
  <TouchableOpacity style={styles.comment} onPress={() => onPress(item)} accessibilityRole="button">
    <Row style={styles.names}>
      <Name person={item.memberInfo} onPerson={onPerson} />
      {parent && (
        <>
          <Text style={styles.note}>回复</Text>
          <Name person={parent.memberInfo} onPerson={onPerson} />
        </>
      )}
      <Text style={styles.time}>{getDate(item.gmtCreate)}</Text>
    </Row>
    <ExpandableText text={item.content} lines={2} size={14} />
  </TouchableOpacity>
);

interface NameProps {
  person?: MomentPerson | null;
  onPerson?: (person: MomentPerson) => void;
}

const Name = ({ person, onPerson }: NameProps) => (
  <Text numberOfLines={1} style={styles.name} onPress={person && onPerson ? () => onPerson(person) : undefined}>
    {person?.username || '-'}
  </Text>
);

function Message({ item, onPress }: MessageProps) {
  const { fromMemberInfo, title, content, gmtCreate } = item;
  const pictures = item.pictures ?? [];
  return (
    <TouchableOpacity onPress={() => onPress(item)} accessibilityRole="button">
      <Row style={styles.message}>
        <Avatar isAvatar src={fromMemberInfo?.avatar} style={styles.avatar} />
        <View style={styles.fill}>
          <Text style={styles.title}>{`${fromMemberInfo?.username || '-'} ${title ?? ''}`}</Text>
          {content ? <Text style={styles.content}>{content}</Text> : null}
          <Text style={styles.note}>{getDate(gmtCreate)}</Text>
        </View>
        {pictures.length > 0 && (
          <TouchableOpacity
            style={styles.pictures}
            onPress={() => handlePreviewImage(pictures, 0)}
            accessibilityLabel="查看图片"
          >
            <Image source={{ uri: addressOf(pictures[0]) }} style={styles.picture} />
            {pictures.length > 1 && <Text style={styles.count}>{pictures.length}</Text>}
          </TouchableOpacity>
        )}
      </Row>
      <Divider />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  comment: { gap: 2, paddingVertical: spaces.s },
  names: { alignItems: 'center', gap: spaces.xs },
  name: { flexShrink: 1, fontSize: 14, color: primaryColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  time: { marginLeft: 'auto', fontSize: fontSizes.small, color: grayTextColor },
  avatar: { width: 44, height: 44 },
  message: { gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  fill: { flex: 1, gap: spaces.xs },
  title: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  content: { fontSize: fontSizes.body, color: normalColor },
  pictures: { alignSelf: 'flex-start' },
  picture: { width: 54, height: 54, borderRadius: 4 },
  count: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: spaces.xs,
    fontSize: fontSizes.small,
    color: whiteColor,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
