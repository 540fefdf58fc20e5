/*
 * Draws one team as a tappable card with its name, head count, contractor and phone. A tap opens
 * RosterWorkers narrowed to this team. Text falls back to a dash through `||`, so an empty string
 * shows as a dash too, while the count uses `??` and falls back to 0. The project id may be null
 * in the record, and `?? undefined` turns that into the absent value that the route's params
 * allow.
 */
import CircleArrowRight from 'lucide-react-native/icons/circle-arrow-right';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { LaborTeamRecord } from '~/services/Workforce/labour';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** A labour team; a tap leads to its workers. */
export const LaborTeamCard = ({ team }: { team: LaborTeamRecord }) => (
  <TouchableOpacity
    style={styles.card}
    onPress={() => navigate('RosterWorkers', { projectId: team.projectId ?? undefined, teamId: team.id })}
    accessibilityRole="button"
  >
    <Text style={styles.name}>{team.name || '-'}</Text>
    <Row style={styles.middle}>
      <Text style={styles.count}>{`班组人数：${team.count ?? 0}人`}</Text>
      <CircleArrowRight size={20} color={primaryColor} />
    </Row>
    <Row style={styles.foot}>
      <Text style={styles.note}>{`承包人：${team.contractor || '-'}`}</Text>
      <Text style={styles.note}>{`电话：${team.contractorPhone || '-'}`}</Text>
    </Row>
  </TouchableOpacity>
);

/**
 * The bottom margin is 0, so cards stacked in a list stand one edge apart instead of two.
 */
const styles = StyleSheet.create({
  card: { margin: spaces.edge, marginBottom: 0, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  middle: { alignItems: 'center', justifyContent: 'space-between', marginVertical: spaces.s },
  count: {
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    borderRadius: 3,
    fontSize: fontSizes.note,
    color: primaryColor,
    backgroundColor: '#E6EFFD',
  },
  foot: { flexWrap: 'wrap' },
  note: { marginRight: spaces.m, fontSize: fontSizes.small, color: grayTextColor },
});
