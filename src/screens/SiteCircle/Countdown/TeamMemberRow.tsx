import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { CountdownTeamPerson } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getCategoryEnum } from './countdownRules';

/** Somebody of the team with his figure. */
export function TeamMemberRow({ member }: { member: CountdownTeamPerson }) {
  const { avatar, rectifierName, positionName, total, category } = member;
  const { text, textColor } = getCategoryEnum(category) ?? {};
  return (
    <View style={styles.row}>
      <Avatar isAvatar circular src={avatar} style={styles.avatar} />
      <View style={styles.fill}>
        <Text style={styles.name}>{rectifierName || '-'}</Text>
        <Text style={styles.note}>{positionName?.join(',')}</Text>
      </View>
      <View style={styles.right}>
        <Text style={[styles.total, { color: textColor }]}>{`${total ?? 0}项`}</Text>
        <Text style={[styles.note, { color: textColor }]}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.edge,
    backgroundColor: whiteColor,
  },
  avatar: { width: 44, height: 44 },
  fill: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  right: { alignItems: 'flex-end' },
  total: { fontSize: fontSizes.title, fontWeight: 'bold' },
});
