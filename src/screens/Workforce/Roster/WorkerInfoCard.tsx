import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

export type InfoRow = readonly [label: string, value: string | null | undefined];

export const InfoRows = ({ rows }: { rows: readonly InfoRow[] }) =>
  rows.map(([label, value]) => (
    <Row key={label} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text selectable style={styles.value}>
        {value || '-'}
      </Text>
    </Row>
  ));

interface WorkerInfoCardProps {
  title: string;
  picture?: string | null;
  rows: readonly InfoRow[];
}

/** Facts with a portrait beside them. */
export const WorkerInfoCard = ({ title, picture, rows }: WorkerInfoCardProps) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <Row style={styles.content}>
      <View style={styles.rows}>
        <InfoRows rows={rows} />
      </View>
      <Avatar isAvatar src={picture} style={styles.picture} />
    </Row>
  </View>
);

interface WorkerInfoSectionProps {
  title: string;
  onMore?: () => void;
  children: ReactNode;
}

/** The first records of a kind, and the way to all of them. */
export const WorkerInfoSection = ({ title, onMore, children }: WorkerInfoSectionProps) => (
  <View style={styles.card}>
    <Row style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {onMore && (
        <TouchableOpacity
          style={styles.more}
          onPress={onMore}
          accessibilityRole="button"
          accessibilityLabel={`查看更多${title}`}
        >
          <Text style={styles.moreText}>查看更多</Text>
          <Chevron color={primaryColor} />
        </TouchableOpacity>
      )}
    </Row>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: spaces.edge, padding: spaces.edge, borderRadius: 6, backgroundColor: whiteColor },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  // On a narrow phone the portrait goes below: an ID number needs its line.
  content: { flexWrap: 'wrap', gap: spaces.s, marginTop: spaces.s, alignItems: 'flex-start' },
  rows: { flex: 1, minWidth: 220 },
  row: { paddingVertical: 3 },
  label: { width: 84, fontSize: fontSizes.note, color: grayTextColor },
  value: { flex: 1, fontSize: fontSizes.note },
  picture: { width: 80, height: 100 },
  head: { alignItems: 'center', justifyContent: 'space-between', minHeight: touchSize, marginVertical: -spaces.s },
  more: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize },
  moreText: { color: primaryColor },
});
