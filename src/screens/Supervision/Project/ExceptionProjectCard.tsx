/*
 * Draws one project as a card that can be pressed, with name, number of exceptions and, if it has
 * a management type, a badge in the corner. It neither loads nor navigates: the press hands the
 * project back to the list, which decides where to go. Being generic, it returns the caller's own
 * row type and not just the fields read here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';

interface ExceptionProject {
  projectId: string;
  projectName?: string | null;
  /**
   * Missing, null and 0 all mean no badge, and then no extra room at the top either.
   */
  managementType?: number | null;
  /**
   * Shown as it comes, number or text; 0 stays 0, and only null or a missing count becomes a dash.
   */
  count?: number | string | null;
}

interface ExceptionProjectCardProps<Project> {
  data: Project;
  onPress: (project: Project) => void;
}

/** A project with the number of its exceptions. */
export const ExceptionProjectCard = <Project extends ExceptionProject>({
  data,
  onPress,
}: ExceptionProjectCardProps<Project>) => (
  <TouchableOpacity
    style={[styles.card, Boolean(data.managementType) && styles.withBadge]}
    onPress={() => onPress(data)}
    accessibilityRole="button"
  >
    {data.managementType ? (
      <FormatStatus value={data.managementType} types="managementTypes" isBadge thin style={styles.badge} />
    ) : null}
    <Text style={styles.name} numberOfLines={2}>
      {data.projectName || '-'}
    </Text>
    <View style={styles.figure}>
      <Text style={styles.count}>{data.count ?? '-'}</Text>
      <Text style={styles.caption}>异常数</Text>
    </View>
    <Chevron />
  </TouchableOpacity>
);

/**
 * The badge is placed absolutely and takes no room, so `withBadge` raises the top padding to 24 to
 * keep the name clear of it; `paddingTop` wins over `paddingVertical`. `overflow: 'hidden'` cuts
 * the badge to the card's rounded corner, which is why it needs a radius only at its bottom right.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    marginHorizontal: spaces.edge,
    marginTop: spaces.edge,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.edge,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: whiteColor,
  },
  withBadge: { paddingTop: 24 },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: spaces.s,
    borderRadius: 0,
    borderBottomRightRadius: 8,
  },
  name: { flex: 1, fontSize: 18, fontWeight: '500' },
  figure: { minWidth: 48, alignItems: 'center' },
  count: { fontSize: 24, fontFamily: DINProBoldFont, color: dangerColor },
  caption: { fontSize: fontSizes.small, color: grayTextColor },
});
