import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { whiteColor } from '~/theme/colors';

/** Tabs over tables that scroll sideways, and so change by tapping only. Each loads when it is first shown. */
export const LeaseTabs = ({ pages }: { pages: readonly { heading: string; content: ReactNode }[] }) => (
  <TabView
    locked
    pages={pages.map(({ heading, content }) => ({
      heading,
      content: (isActive: boolean) => <Page isActive={isActive}>{content}</Page>,
    }))}
    renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={28} />}
  />
);

const Page = ({ isActive, children }: { isActive: boolean; children: ReactNode }) => (
  <View style={styles.page}>{useHasBeen(isActive) && children}</View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
