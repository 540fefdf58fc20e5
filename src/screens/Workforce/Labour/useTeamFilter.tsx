import ListFilter from 'lucide-react-native/icons/list-filter';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ALL, Chip, chipRows } from '~/components/filter/OptionTags';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { LabourTeamOption } from '~/services/Workforce/labour';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Narrows a list to one team, in a panel that the header's button opens and closes. */
export function useTeamFilter<Team extends LabourTeamOption>(load: () => Promise<readonly Team[]>, startId = '') {
  const teams = useLoaded(load);
  const [teamId, setTeamId] = useFollowing(startId);
  const [isOpen, setOpen] = useState(false);
  useHeaderButton(
    '班组筛选',
    () => {
      if (!isOpen && !teams.isLoaded && teams.loading !== 1) teams.reload();
      setOpen(!isOpen);
    },
    { icon: ListFilter, color: whiteColor },
  );
  const choose = (id: string) => {
    setTeamId(id);
    setOpen(false);
  };
  const team = teams.data?.find(({ id }) => id === teamId);
  return {
    teamId: teamId || undefined,
    team,
    label: teamId ? team?.name || '-' : ALL,
    panel: isOpen && <TeamPanel teams={teams} teamId={teamId} onChoose={choose} />,
  };
}

interface TeamPanelProps {
  teams: Loaded<readonly LabourTeamOption[]>;
  teamId: string;
  onChoose: (teamId: string) => void;
}

const TeamPanel = ({ teams, teamId, onChoose }: TeamPanelProps) => (
  <View style={styles.veil}>
    <View style={styles.panel}>
      <Text>班组筛选</Text>
      <ScrollView style={styles.area} contentContainerStyle={chipRows}>
        {[{ id: '', name: ALL }, ...(teams.data ?? [])].map(({ id, name }) => (
          <Chip
            key={id}
            hasTick
            title={name || '-'}
            isChosen={id === teamId}
            onPress={() => onChoose(id)}
            style={styles.chip}
          />
        ))}
      </ScrollView>
      {!teams.isLoaded && <RetryLine loading={teams.loading} onRetry={teams.reload} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: { gap: spaces.edge, padding: spaces.m, backgroundColor: whiteColor },
  area: { flexGrow: 0, maxHeight: 135 },
  chip: { width: '29%' },
});
