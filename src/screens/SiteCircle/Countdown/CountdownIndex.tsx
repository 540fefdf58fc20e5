import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { push } from '~/navigation/navigate';
import { getCountdownList } from '~/services/SiteCircle/countdown';
import { whiteColor } from '~/theme/colors';
import { CountdownHeadCard } from './CountdownHeadCard';
import { CountdownPages } from './CountdownPages';
import { useCountdownLinks } from './countdownRules';

const tabs = [
  { title: '@我的', recordOrRectify: 1 },
  { title: '我发起的', recordOrRectify: 2 },
];

/** What is meant for the person, and what he has started. */
export default function CountdownIndex() {
  const { openRecord } = useCountdownLinks();
  useHeaderButton('统计', () => push('Statistics'), { color: whiteColor });
  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={24} />}
      pages={tabs.map(({ title, recordOrRectify }) => ({
        heading: title,
        content: (isActive) => (
          <CountdownPages
            load={getCountdownList}
            params={{ recordOrRectify }}
            isActive={isActive}
            renderFirst={(first) => <CountdownHeadCard item={first} btnListener={() => openRecord(first)} />}
          />
        ),
      }))}
    />
  );
}
