import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PersonCardProps {
  avatar?: string | null;
  userName?: string | null;
  phone?: string | null;
  /** Lines under the name. */
  children: ReactNode;
  /** A button at the right end. */
  action?: ReactNode;
}

/** Who somebody is, above what the screen tells of them. */
export const PersonCard = ({ avatar, userName, phone, children, action }: PersonCardProps) => (
  <View style={styles.card}>
    <Avatar isAvatar src={avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {userName} <Text style={styles.phone}>{phone}</Text>
      </Text>
      {children}
    </View>
    {action}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.m,
    backgroundColor: whiteColor,
  },
  avatar: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  phone: { fontSize: 14, fontWeight: 'normal', color: noteColor },
});
