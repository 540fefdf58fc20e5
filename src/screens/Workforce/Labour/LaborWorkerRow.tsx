/*
 * Draws one worker as a row of fixed height and opens LabourWorkerDetail on a tap. The team id
 * goes along with the worker id because one person can be listed under two teams, and the detail
 * screen asks for the months and settlements of the team given. A row without a team name leaves
 * that label out, while a missing name or phone shows a dash.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { LaborWorkerRecord } from '~/services/Workforce/labour';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const LaborWorkerRow = ({ worker }: { worker: LaborWorkerRecord }) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => navigate('LabourWorkerDetail', { workerId: worker.id, teamId: worker.teamId ?? undefined })}
    accessibilityRole="button"
  >
    <Text style={styles.name} numberOfLines={1}>
      {worker.name || '-'}
    </Text>
    {worker.teamName ? (
      <Text style={styles.team} numberOfLines={1}>
        {worker.teamName}
      </Text>
    ) : null}
    <Text style={styles.phone}>{worker.contractorPhone || '-'}</Text>
    <Chevron />
  </TouchableOpacity>
);

/**
 * The name keeps its width up to half the row, the team gives way first, and the phone grows into
 * what is left with its text on the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  // Rather the team is cut than the worker's name.
  name: { flexShrink: 0, maxWidth: '50%', fontSize: 16 },
  team: {
    flexShrink: 1,
    marginLeft: spaces.s,
    paddingHorizontal: spaces.s,
    borderRadius: 3,
    fontSize: fontSizes.small,
    color: primaryColor,
    backgroundColor: '#E6EFFD',
  },
  phone: {
    flexGrow: 1,
    flexShrink: 0,
    marginHorizontal: spaces.s,
    fontSize: fontSizes.note,
    color: grayTextColor,
    textAlign: 'right',
  },
});
