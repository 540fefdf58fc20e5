import List from 'lucide-react-native/icons/list';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { TeamPicker } from '~/screens/Workforce/shared/TeamPicker';
import type { TeamRecord } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { WageList } from './WageList';
import { WageSummaryHeader } from './WageSummaryHeader';

/** The wages of a team by month, and the way to other teams. Without a team the service chooses one. */
export function TeamWages({ start }: { start?: TeamRecord }) {
  const { wage } = useStores();
  const [team, setTeam] = useState(start);
  const teamId = team?.teamId;
  const load = useLoaded(() => wage.getFormanList({ teamId: teamId ?? undefined }), teamId);
  const { data } = load;
  return (
    <WageList
      load={load}
      data={data?.list}
      rowKey="month"
      nameOf={({ month }) => month}
      onPress={(row) => navigate('WageTotalMonth', { info: { ...row, teamId: row.teamId ?? data?.teamId } })}
      header={
        <WageSummaryHeader
          amount={data?.paymentTotal}
          label="总发放工资(元)"
          title={
            <TeamPicker defaultValue={data?.teamId ?? teamId} onSelect={setTeam}>
              <Row style={styles.team}>
                <Text>{data?.teamName || team?.teamName || '选择班组'}</Text>
                <List size={16} color={primaryColor} />
              </Row>
            </TeamPicker>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ team: { alignItems: 'center', gap: spaces.xs, minHeight: touchSize } });
