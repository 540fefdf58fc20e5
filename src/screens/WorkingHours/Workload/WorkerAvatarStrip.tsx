import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { WorkloadWorker } from '~/services/WorkingHours/workload';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Whose hours are changed; a tap leads to all of them. */
export const WorkerAvatarStrip = ({ data, onConfirm }: { data: readonly WorkloadWorker[]; onConfirm: () => void }) => (
  <TouchableOpacity style={styles.strip} onPress={onConfirm} accessibilityRole="button" accessibilityLabel="修改对象">
    {data.slice(0, 4).map(({ baseId, headPhoto }) => (
      <Avatar key={baseId} small isAvatar src={headPhoto} style={styles.avatar} />
    ))}
    <Text style={styles.count}>{`${data.length}人`}</Text>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
  },
  avatar: { marginRight: spaces.s },
  count: { flex: 1, color: grayTextColor, textAlign: 'right' },
});
