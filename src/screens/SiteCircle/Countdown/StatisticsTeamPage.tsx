import { View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getCountdownDayPage } from '~/services/SiteCircle/countdown';
import { CountdownPages } from './CountdownPages';
import { TeamMemberRow } from './TeamMemberRow';

/** The countdowns of one member of the team. */
export default function StatisticsTeamPage({ route }: ScreenProps<'StatisticsTeamPage'>) {
  const { props: member } = route.params;
  const { projectId, rectifierId, category } = member;
  return (
    <>
      <View>
        <SectionGap />
        <TeamMemberRow member={member} />
        <SectionGap />
      </View>
      <CountdownPages
        load={getCountdownDayPage}
        params={{ projectId, rectifierId, category }}
        launcherType="StatisticsTeamPage"
        emptyTitle="暂无数据"
      />
    </>
  );
}
