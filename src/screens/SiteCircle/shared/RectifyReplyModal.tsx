import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import TextareaField from '~/components/form/fields/TextareaField';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Text } from '~/components/text/Text';
import { grayTextColor, normalColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { plainCopy } from '~/utils/plainCopy';

export interface RectifyReply {
  content?: string | null;
  pictures?: readonly (UploadedFile | string)[] | null;
}

export interface RectifyReplyModalProps {
  visible: boolean;
  /** What the sheet begins with, and begins anew with whenever it is another. */
  defaultValue?: RectifyReply & { quickContent?: readonly string[] | null };
  placeholder?: string;
  onCancel: () => void;
  /** The person has changed the text or the photos. */
  onEdit?: () => void;
  /** Once it has ended well, the sheet is empty again; closing it is the caller's. */
  onConfirm: (reply: RectifyReply) => unknown;
}

/** A reply to a rectification: a text, typed or tapped together, and photos. */
export function RectifyReplyModal({
  visible,
  defaultValue,
  placeholder = '请输入整改回复',
  onCancel,
  onEdit,
  onConfirm,
}: RectifyReplyModalProps) {
  // Kept above the sheet, which begins anew after the camera has covered it.
  const [content, setContent] = useFollowing(defaultValue, (given) => given?.content ?? '');
  const [pictures, setPictures] = useFollowing(defaultValue, (given) => given?.pictures ?? []);
  const { height } = useScreenSize();
  const quickReplies = defaultValue?.quickContent ?? DEFAULT_REPLIES;

  const write = (text: string) => {
    setContent(text);
    onEdit?.();
  };
  const confirm = async () => {
    await onConfirm({ content, pictures: plainCopy(pictures) });
    setContent('');
    setPictures([]);
  };

  return (
    <SheetPopWindow
      isVisible={visible}
      avoidKeyboard
      notSetOnDismiss
      dismissCallBack={onCancel}
      appendViewStyles={[styles.sheet, { maxHeight: height - 120 }]}
    >
      <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
        <TextareaField
          value={content}
          onChange={(text) => write(text ?? '')}
          placeholder={placeholder}
          numberOfLines={4}
          maxNum={MAX_LENGTH}
          hasBorder
          extraStyle={styles.field}
        />
        <Heading title="快捷回复" note="(点击选中)" />
        <View style={styles.replies}>
          {quickReplies.map((reply) => (
            <Button
              key={reply}
              light
              rounded
              disabled={!fits(reply, content)}
              onPress={() => write(`${content} ${reply}`.trim())}
              textStyle={styles.reply}
            >
              {reply}
            </Button>
          ))}
        </View>
        <Heading title="照片" note="(非必填)" />
        <PictureUploadField
          value={pictures}
          onChange={(chosen) => {
            setPictures(chosen);
            onEdit?.();
          }}
          isNew
          extraStyle={styles.field}
        />
      </ScrollView>
      <FooterButton text="确定" onPress={confirm} />
    </SheetPopWindow>
  );
}

const Heading = ({ title, note }: { title: string; note: string }) => (
  <Text style={styles.heading}>
    {title} <Text style={styles.note}>{note}</Text>
  </Text>
);

const MAX_LENGTH = 100;
const DEFAULT_REPLIES = ['整改已完成', '已完成，请查验确认，辛苦了', '我知道了，下次会注意'];

/** A blank goes between the text and the reply. */
const fits = (reply: string, text: string) => reply.length <= MAX_LENGTH - 1 - text.length;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  content: { flexShrink: 1, paddingTop: spaces.s },
  heading: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    color: normalColor,
  },
  note: { fontSize: fontSizes.note, fontWeight: 'normal', color: grayTextColor },
  replies: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s, paddingHorizontal: spaces.m },
  reply: { fontSize: fontSizes.note },
  field: { paddingHorizontal: spaces.m, paddingBottom: spaces.m },
});
