import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Text } from '~/components/text/Text';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ExpandableTextRow } from './ExpandableTextRow';

interface PostCardProps {
  /** Of a person or a post. */
  name?: string | null;
  /** Stands before the text. */
  caption: string;
  /** The names of the person's posts, or of the post's permissions. */
  text?: string | null;
  /** In place of caption and text where there are none. */
  emptyCaption: string;
  onEdit?: () => void;
}

/** A person with their posts, or a post with its permissions. */
export const PostCard = ({ name, caption, text, emptyCaption, onEdit }: PostCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.name}>{name}</Text>
      {onEdit && (
        <Button bordered rounded onPress={onEdit} style={styles.button}>
          修改
        </Button>
      )}
    </View>
    <View style={styles.head}>
      <Text style={styles.caption}>{text ? caption : emptyCaption}</Text>
      {text ? <ExpandableTextRow text={text} style={styles.text} /> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: spaces.s,
    marginHorizontal: spaces.edge,
    padding: spaces.m,
    gap: spaces.s,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  head: { flexDirection: 'row' },
  name: { flex: 1, fontSize: fontSizes.title, lineHeight: 24, fontWeight: 'bold' },
  button: { minHeight: 32, marginVertical: -4 },
  caption: { fontSize: 16, lineHeight: 24, color: noteColor },
  text: { flex: 1 },
});
