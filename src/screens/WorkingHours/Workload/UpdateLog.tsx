import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { WorkloadUpdate, WorkloadUpdateLog } from '~/services/WorkingHours/workload';
import { dividerColor, grayColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** A worker's changed days, with what they were before. `isPlain` leaves out picture and time. */
export const UpdateLog = ({ log, isPlain }: { log: WorkloadUpdateLog; isPlain?: boolean }) => (
  <View style={[styles.log, !isPlain && styles.apart]}>
    <Row style={styles.head}>
      {!isPlain && <Avatar small isAvatar src={log.headPhoto} style={styles.photo} />}
      <Text style={styles.name}>{log.name || '-'}</Text>
      {!isPlain && <Text style={styles.gray}>{log.updateTime}</Text>}
    </Row>
    <UpdateLines updates={log.updateInfo} />
  </View>
);

/** The changed days, each with its hours before and after. */
export const UpdateLines = ({ updates }: { updates?: readonly WorkloadUpdate[] | null }) =>
  updates?.map((change, index) => (
    <Row key={index} style={styles.line}>
      <Text>{change.date}</Text>
      <Text style={styles.year}>{change.year}</Text>
      <Text>{change.originalValue ?? '-'}</Text>
      <ArrowRight size={14} color={grayColor} style={styles.arrow} />
      <Text style={styles.value}>{change.updateValue ?? '-'}</Text>
    </Row>
  ));

const styles = StyleSheet.create({
  log: {
    paddingBottom: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  apart: { marginTop: spaces.edge },
  head: { alignItems: 'center', minHeight: 56, paddingHorizontal: spaces.m },
  photo: { marginRight: spaces.edge },
  name: { flex: 1, fontSize: 16 },
  gray: { fontSize: fontSizes.small, color: grayTextColor },
  line: { alignItems: 'center', marginBottom: spaces.s, paddingHorizontal: spaces.m },
  year: { flex: 1, marginLeft: spaces.s, fontSize: fontSizes.small, color: grayTextColor },
  arrow: { marginHorizontal: spaces.s },
  value: { color: primaryColor },
});
