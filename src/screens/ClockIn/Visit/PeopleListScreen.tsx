/*
 * Lists the people handed over in the route params, with a picture and a name for each; it loads
 * nothing itself.
 */
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { RoundedAvatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Who came along. */
export default function PeopleListScreen({ route }: ScreenProps<'PeopleListScreen'>) {
  // The index serves as key, which suits rows that hold no state of their own and a list that this
  // screen never reorders. A missing or empty orgName becomes a dash.
  return (
    <DataList
      data={route.params.items}
      keyExtractor={(_, i) => String(i)}
      emptyCode="content"
      emptyTitle="暂无同行人"
      renderRow={({ item }) => (
        <Row style={styles.row}>
          <RoundedAvatar isAvatar src={item.avatar} style={styles.avatar} />
          <Text style={styles.name}>{item.orgName || '-'}</Text>
        </Row>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: spaces.edge, padding: spaces.edge, marginBottom: 1, backgroundColor: whiteColor },
  avatar: { width: 44, height: 44 },
  name: { flex: 1, fontSize: fontSizes.body },
});
