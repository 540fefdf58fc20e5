import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { AttachmentList } from '~/components/media/AttachmentList';
import { Avatar } from '~/components/media/Avatar';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { CommentBar } from './CommentBar';

/** A received or a sent document, with its comments. */
export default function ReceiveDocDetails({ route }: ScreenProps<'ReceiveDocDetails'>) {
  const { receiveDocStore } = useStores();
  const { id } = route.params;
  const word = String(route.params.isReceiveRoute) === 'true' ? '收文' : '发文';
  const { data: doc, loading, reload } = useLoaded(() => receiveDocStore.getReceiveDetails({ id }), id);

  if (!doc) return <LoadState loading={loading} onRefresh={reload} />;
  if (!doc.id) return <EmptyView code="content" title="暂无内容" />;

  const readers = doc.circulatePerson ?? [];
  const lines = [
    [`${word}编号`, doc.number],
    ['发文方', doc.sender],
    ['收文方', doc.receiver],
    [`${word}类型`, doc.type],
    ['登记人员', doc.creator],
    [`${word}时间`, doc.time],
  ];
  const comment = async (message: string) => {
    await receiveDocStore.postComment({ id, message });
    reload();
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.theme}>主题：{doc.theme}</Text>
        <View style={styles.box}>
          {lines.map(([label, value]) => (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}：</Text>
              <Text style={styles.value}>{value || '-'}</Text>
            </View>
          ))}
        </View>
        {doc.content ? (
          <View style={styles.section}>
            <Text style={styles.heading}>{word}内容</Text>
            <Text style={styles.text}>{doc.content}</Text>
          </View>
        ) : null}
        {doc.accessories?.length ? (
          <AttachmentList title="附件" titleStyle={styles.heading} style={styles.files} list={doc.accessories} />
        ) : null}
        {doc.receipt?.length ? (
          <AttachmentList title="回执" titleStyle={styles.heading} style={styles.files} list={doc.receipt} />
        ) : null}
        {readers.length > 0 && doc.readOrNot !== 0 && (
          <TouchableOpacity
            style={styles.readers}
            onPress={() => navigate('ReceiveReader', { detail: doc })}
            accessibilityRole="button"
          >
            <Text style={[styles.heading, styles.fill]}>传阅人员</Text>
            <Text style={styles.link}>{`${readers[0].orgName ?? ''}等${readers.length}人`}</Text>
            <Chevron />
          </TouchableOpacity>
        )}
        <Text style={styles.heading}>评论</Text>
        {doc.comment?.map(({ avatar, orgName, time, message }, index) => (
          <View key={index} style={styles.comment}>
            <Avatar isAvatar src={avatar} style={styles.avatar} />
            <View style={styles.fill}>
              <View style={styles.line}>
                <Text style={styles.value}>{orgName}</Text>
                <Text style={styles.time}>{String(formatDate(time, 'MM-DD HH:mm') ?? '')}</Text>
              </View>
              <Text style={styles.text}>{message}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <CommentBar onSend={comment} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { gap: 16, padding: 16 },
  theme: { fontSize: 17, lineHeight: 25, fontWeight: 'bold' },
  box: { gap: 8, padding: 14, borderRadius: 8, backgroundColor: '#F7F7FA' },
  line: { flexDirection: 'row' },
  label: { minWidth: 76, fontSize: 14, color: grayTextColor },
  value: { flex: 1, fontSize: 14 },
  section: { gap: 8, paddingBottom: 16, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  heading: { fontSize: 15, fontWeight: 'bold', color: normalColor },
  text: { fontSize: 15, lineHeight: 23, color: normalColor },
  files: { paddingHorizontal: 0, paddingBottom: 0 },
  readers: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  fill: { flex: 1, gap: 4 },
  link: { fontSize: 14, color: primaryColor },
  comment: { flexDirection: 'row', gap: 10 },
  avatar: { width: 36, height: 36, borderRadius: 6 },
  time: { fontSize: 12, color: grayTextColor },
});
