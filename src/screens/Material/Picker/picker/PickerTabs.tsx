import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';

interface PickerTab {
  title: string;
  /** May read stores. */
  count: () => number | undefined;
  content: ReactNode;
}

/** The sources of a picker side by side; a single one needs no heading. */
export const PickerTabs = ({ tabs }: { tabs: readonly PickerTab[] }) => (
  <View style={styles.page}>
    {tabs.length > 1 ? (
      <TabView
        pages={tabs.map(({ title, content }) => ({ heading: title, content }))}
        renderTabBar={(bar) => (
          <UnderlineTabBar
            {...bar}
            tabs={tabs.map((tab, i) => <Heading key={i} {...tab} isActive={i === bar.activeTab} />)}
            underlineWidth={28}
            underlineStyle={styles.underline}
            tabItemStyle={styles.tab}
          />
        )}
      />
    ) : (
      tabs[0]?.content
    )}
  </View>
);

const Heading = observer(function Heading({ title, count, isActive }: PickerTab & { isActive: boolean }) {
  const number = count();
  return (
    // A count that has no room beside its title goes below it, whole.
    <Text numberOfLines={2} style={isActive ? styles.active : styles.heading}>
      {number ? `${title}(${number})` : title}
    </Text>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  tab: { paddingHorizontal: 0 },
  underline: { height: 3 },
  heading: { fontSize: 14, color: grayTextColor, textAlign: 'center' },
  active: { fontSize: 15, fontWeight: 'bold', color: primaryColor, textAlign: 'center' },
});
