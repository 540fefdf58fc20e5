import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface IconInfoRowProps {
  title: string;
  icon: IconComponent;
  content?: string | null;
  noBorder?: boolean;
}

/** A value under its label, with an icon in the margin. */
export const IconInfoRow = ({ title, icon: Icon, content, noBorder }: IconInfoRowProps) => (
  <View style={[styles.row, noBorder && styles.last]}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.icon}>
      <Icon size={14} color={noteColor} />
    </View>
    <Text selectable style={styles.content}>
      {content || '-'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginLeft: 36,
    paddingVertical: spaces.s,
    paddingRight: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  last: { borderBottomWidth: 0 },
  title: { fontSize: fontSizes.small, color: grayTextColor },
  icon: { position: 'absolute', left: -20, bottom: 11 },
  content: { marginTop: 2, fontSize: 16 },
});
