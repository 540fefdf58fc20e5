import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/Text';
import { noteColor } from '../../theme/colors';
import { ExpandableTextRow } from './ExpandableTextRow';

interface CaptionedTextProps {
  caption: string;
  text?: string | null;
  /** Stands alone where there is no text. */
  emptyCaption: string;
}

/** The names of posts or permissions after their caption. */
export const CaptionedText = ({ caption, text, emptyCaption }: CaptionedTextProps) => (
  <View style={styles.line}>
    <Text style={styles.caption}>{text ? caption : emptyCaption}</Text>
    {text ? <ExpandableTextRow text={text} style={styles.text} /> : null}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  caption: { fontSize: 16, lineHeight: 24, color: noteColor },
  text: { flex: 1 },
});
