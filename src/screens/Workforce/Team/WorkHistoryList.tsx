import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Badge } from '~/components/text/Badge';
import { Text } from '~/components/text/Text';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import type { FootprintEntry } from '~/services/Workforce/team';
import { dangerColor, dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** The projects and teams that a worker has been in. */
export const WorkHistoryList = ({ list }: { list?: readonly FootprintEntry[] | null }) =>
  list?.length ? (
    <ListSection title="务工足迹">
      {list.map((stay, index) => (
        <View key={stay.id} style={styles.row}>
          <View style={styles.dot} />
          {index < list.length - 1 && <View style={styles.line} />}
          <Text
            style={styles.dates}
          >{`${formatDate(stay.approachTime) ?? ''}-${formatDate(stay.departureTime) ?? ''}`}</Text>
          <Row style={styles.place}>
            <Text style={styles.project}>{stay.projectName || '-'}</Text>
            <Text>{stay.teamName}</Text>
          </Row>
          {stay.workerTypeText ? (
            <Badge style={styles.tag} textStyle={styles.tagText}>
              {stay.workerTypeText}
            </Badge>
          ) : null}
        </View>
      ))}
    </ListSection>
  ) : null;

const styles = StyleSheet.create({
  row: { paddingLeft: 36, paddingRight: spaces.m, paddingBottom: spaces.m },
  dot: { position: 'absolute', left: 17, top: 7, width: 6, height: 6, backgroundColor: dangerColor },
  line: { position: 'absolute', left: 19.5, top: 17, bottom: -3, width: 1, backgroundColor: dividerColor },
  dates: { fontSize: fontSizes.note, color: grayTextColor },
  place: { justifyContent: 'space-between', marginVertical: spaces.xs },
  project: { flex: 1, marginRight: spaces.edge },
  tag: { alignSelf: 'flex-start', borderRadius: 3, backgroundColor: '#E6EFFD' },
  tagText: { fontSize: fontSizes.small, color: primaryColor },
});
