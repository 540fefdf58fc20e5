import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { CircleContextProvider } from './CircleContext';
import { MomentFeedList } from './MomentFeedList';

const tabs = [
  { title: '全部', queryType: 'user_all' },
  { title: 'TA发起的', queryType: 'user_publish' },
  { title: '@TA的', queryType: 'at_user' },
];

/** What one person has posted, and what was meant for him. */
export default function CirclePerson({ navigation, route }: ScreenProps<'CirclePerson'>) {
  const { userId } = route.params;
  return (
    <CircleContextProvider navigation={navigation}>
      <TabView
        renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={24} />}
        pages={tabs.map(({ title, queryType }) => ({
          heading: title,
          content: (isActive) => <MomentFeedList query={{ queryType, targetUserId: userId }} frozen={!isActive} />,
        }))}
      />
    </CircleContextProvider>
  );
}
