import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { getCountdownDayPage } from '~/services/SiteCircle/countdown';
import { CountdownPages } from './CountdownPages';
import { categories } from './countdownRules';

/** The person's own countdowns by category. */
export default function StatisticsPerson() {
  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={48} />}
      pages={categories.map(({ text, category }) => ({
        heading: text,
        content: (isActive) => <CountdownPages load={getCountdownDayPage} params={{ category }} isActive={isActive} />,
      }))}
    />
  );
}
