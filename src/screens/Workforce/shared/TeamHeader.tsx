import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { TeamRecord } from '~/services/Workforce/team';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { TeamPicker } from './TeamPicker';

interface TeamHeaderProps {
  name?: string | null;
  projectName?: string | null;
  /** Marked among those on offer. */
  teamId?: string | null;
  onPick: (team: TeamRecord) => void;
  children?: ReactNode;
}

/** Says which team a page is about, and leads to the others of the project: also when this one can't be shown. */
export const TeamHeader = ({ name, projectName, teamId, onPick, children }: TeamHeaderProps) => (
  <View style={styles.card}>
    <Row style={styles.top}>
      <View style={styles.names}>
        <Text style={styles.team}>{name || '-'}</Text>
        <Text style={styles.project}>{projectName}</Text>
      </View>
      <TeamPicker defaultValue={teamId} onSelect={onPick}>
        <Row style={styles.switch}>
          <ArrowLeftRight size={16} color={primaryColor} />
          <Text style={styles.switchText}>切换班组</Text>
        </Row>
      </TeamPicker>
    </Row>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { margin: spaces.edge, marginBottom: 0, borderRadius: 6, backgroundColor: whiteColor },
  top: { alignItems: 'center', padding: spaces.edge },
  names: { flex: 1, marginRight: spaces.s },
  team: { fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  project: { marginTop: spaces.xs, fontSize: fontSizes.note, color: grayTextColor },
  switch: { alignItems: 'center', minHeight: touchSize },
  switchText: { marginLeft: spaces.xs, color: primaryColor },
});
