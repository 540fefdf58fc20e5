import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { RefreshList } from '~/components/lists/RefreshList';
import { SearchInput } from '~/components/search/SearchInput';
import { EmptyView, type EmptyViewProps } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { groupBy } from '~/utils/ArrayHelper';
import { DateGroupLabel } from './DateGroupLabel';

interface RowLook {
  title: string;
  note?: ReactNode;
  tag?: ReactNode;
  onPress: () => void;
}

interface DateGroupedListProps<Row> {
  load: Loaded<readonly Row[]>;
  placeholder: string;
  /** The texts in which a search looks. */
  searched: (row: Row) => readonly (string | null | undefined)[];
  tabs?: readonly { label: string; holds: (row: Row) => boolean }[];
  dateOf: (row: Row) => string | null | undefined;
  lookOf: (row: Row) => RowLook;
  empty: Pick<EmptyViewProps, 'code' | 'title'>;
}

/** A list that comes whole, is searched on the device and stands under the headings of its days. */
export function DateGroupedList<Row>(props: DateGroupedListProps<Row>) {
  const { load, placeholder, searched, tabs, dateOf, lookOf, empty } = props;
  const [text, setText] = useState('');
  const found = (load.data ?? []).filter((row) => searched(row).some((one) => (one ?? '').includes(text)));

  const listOf = (rows: readonly Row[]) => {
    const dayCounts = new Map(groupBy(rows, dateOf).map(({ data }) => [data[0], data.length]));
    return (
      <RefreshList
        load={load}
        data={rows}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<EmptyView {...empty} />}
        renderRow={({ item }) => (
          <>
            {dayCounts.has(item) && (
              <View style={styles.day}>
                <DateGroupLabel date={dateOf(item)} />
                <Text style={styles.note}>{`共(${dayCounts.get(item)})张`}</Text>
              </View>
            )}
            <ListRow {...lookOf(item)} />
          </>
        )}
      />
    );
  };

  return (
    <View style={styles.page}>
      <SearchInput height={40} placeholder={placeholder} value={text} onChangeText={setText} style={styles.search} />
      {tabs ? (
        <TabView
          renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={35} underlineStyle={styles.underline} />}
          pages={tabs.map(({ label, holds }) => {
            const rows = found.filter(holds);
            return { heading: load.isLoaded ? `${label}(${rows.length})` : label, content: listOf(rows) };
          })}
        />
      ) : (
        listOf(found)
      )}
    </View>
  );
}

const ListRow = ({ title, note, tag, onPress }: RowLook) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
    {tag}
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { marginHorizontal: spaces.edge, marginVertical: spaces.s },
  underline: { height: 4, borderRadius: 2 },
  day: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    backgroundColor: containerBackgroundColor,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    minHeight: 56,
    padding: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
