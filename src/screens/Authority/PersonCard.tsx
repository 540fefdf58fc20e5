import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../components/Avatar';
import { Text } from '../../components/Text';
import type { ProjectUserPosts } from '../../services/position';
import { noteColor, whiteColor } from '../../theme/colors';
import { fontSizes, spaces } from '../../theme/sizes';

interface PersonCardProps {
  person: ProjectUserPosts;
  projectName?: string;
}

/** Who somebody is in the project. */
export const PersonCard = ({ person, projectName }: PersonCardProps) => (
  <View style={styles.card}>
    <Avatar isAvatar src={person.avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {person.userName} <Text style={styles.phone}>{person.phone}</Text>
      </Text>
      <Text numberOfLines={1}>{person.positionIdNames?.map(({ positionName }) => positionName).join('、')}</Text>
      {projectName ? (
        <Text note numberOfLines={1}>
          {projectName}
        </Text>
      ) : null}
    </View>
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
