import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { TabView, type TabViewProps } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { SearchHeader } from '~/components/search/SearchHeader';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import { primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ListPageProps extends Pick<TabViewProps, 'pages' | 'onChangeTab'> {
  pointText?: string;
  onSearch: () => void;
  /** Drawn over the page. */
  children?: ReactNode;
}

/** A list of the board: its summary, the way to its search and its tabs, on the blue of the header. */
export const ListPage = ({ pointText, onSearch, children, ...tabs }: ListPageProps) => (
  <View style={styles.page}>
    <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
    <View style={styles.blue}>
      {pointText ? <Text style={styles.point}>{pointText}</Text> : null}
      <SearchButtonBar radius text="请输入材料名称" onPress={onSearch} style={styles.blue} btnStyle={styles.field} />
    </View>
    <TabView
      {...tabs}
      textStyle={styles.tab}
      activeTextStyle={styles.activeTab}
      renderTabBar={(bar) => (
        <UnderlineTabBar
          {...bar}
          transparent
          underlineWidth={28}
          containerStyle={styles.blue}
          underlineStyle={styles.underline}
        />
      )}
    />
    {children}
  </View>
);

/** A search of the board; the empty text lists everything. */
export function SearchPage({ routeKey, children }: { routeKey: string; children: (text: string) => ReactNode }) {
  const [text, setText] = useState('');
  const searched = useAfterPause(text, 300);
  return (
    <View style={styles.page}>
      <SearchHeader
        placeholder="请输入材料名称进行搜索"
        onChangeText={setText}
        onCancel={() => closeScreen(routeKey)}
      />
      {children(searched)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  blue: { backgroundColor: primaryColor },
  point: {
    paddingHorizontal: spaces.edge,
    paddingTop: spaces.xs,
    fontSize: fontSizes.note,
    lineHeight: 20,
    color: whiteColor,
  },
  field: { borderWidth: 0, backgroundColor: whiteColor },
  tab: { color: 'rgba(255,255,255,0.8)' },
  activeTab: { fontWeight: 'bold', color: whiteColor },
  underline: { bottom: spaces.xs, backgroundColor: whiteColor },
});
