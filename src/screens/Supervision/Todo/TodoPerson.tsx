import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { TodoUser } from '~/services/Workbench/todo';
import { dangerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Who has how many open to-dos. */
export const TodoPerson = ({ data: { avatar, orgName, count } }: { data: TodoUser }) => (
  <Row style={styles.row}>
    <Avatar circular isAvatar src={avatar} style={styles.avatar} />
    <Text style={styles.text}>
      {orgName || '-'}(<Text style={styles.count}>{count ?? 0}条</Text>待办未完成)
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  row: { flex: 1, alignItems: 'center', gap: spaces.s, paddingVertical: spaces.edge },
  avatar: { width: 40, height: 40 },
  text: { flex: 1, fontSize: fontSizes.body },
  count: { fontSize: fontSizes.body, color: dangerColor },
});
