import Paperclip from 'lucide-react-native/icons/paperclip';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { ImageGrid } from '~/components/media/ImageGrid';
import { getPreviewImageUrls, pressPreview } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import type { ApprovalComment } from '~/services/Approval/approval';
import { dividerColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Section } from './Section';

export const ApprovalCommentList = ({ commentList }: { commentList: readonly ApprovalComment[] }) => (
  <Section title="评论区">
    {/* By position: two people can write in the same minute. */}
    {commentList.map((one, index) => (
      <View key={index} style={[styles.comment, index > 0 && styles.below]}>
        <Avatar isAvatar small src={one.userAvatar} />
        <View style={styles.body}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {one.orgName}
            </Text>
            <Text style={styles.note}>{one.gmtCreate}</Text>
          </View>
          <Text style={styles.words}>{one.comment}</Text>
          <Attachments files={one.files} />
        </View>
      </View>
    ))}
  </Section>
);

function Attachments({ files }: Pick<ApprovalComment, 'files'>) {
  const all = files?.flatMap(({ name, url }) => (url ? [{ name: name ?? '附件', url }] : [])) ?? [];
  if (!all.length) return null;
  const pictures = getPreviewImageUrls(all) ?? [];
  const documents = all.filter((file) => !pictures.includes(file));
  return (
    <View style={styles.files}>
      <Text style={styles.note}>附件：</Text>
      {documents.map((file, index) => (
        <TouchableOpacity
          key={index}
          style={[styles.line, styles.document]}
          onPress={() => pressPreview(documents, file)}
          accessibilityRole="link"
        >
          <Paperclip size={16} color={primaryColor} />
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.fileName}>
            {file.name}
          </Text>
        </TouchableOpacity>
      ))}
      <ImageGrid imageUrls={pictures.map(({ url }) => url)} imageSize={50} />
    </View>
  );
}

const line = { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor };

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: spaces.edge },
  below: { ...line, marginTop: spaces.edge, paddingTop: spaces.edge },
  body: { flex: 1, gap: spaces.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
  words: { fontSize: fontSizes.body, lineHeight: 21 },
  files: { ...line, gap: spaces.xs, marginTop: spaces.xs, paddingTop: spaces.s },
  document: { minHeight: touchSize },
  fileName: { flex: 1, fontSize: 14, color: primaryColor },
});
