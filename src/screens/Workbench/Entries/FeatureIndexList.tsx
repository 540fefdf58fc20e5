import { useEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { CommonKind, EntranceItem } from '~/services/Workbench/workbench';
import { dividerColor, grayTextColor, newBackgroundColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { AddMark, EntryIcon, entryKey, entryName, groupEntries, groupTitle, isAmong, RemoveMark } from './entries';
import { useEntryGroups } from './useCommonEntries';

const ROW_HEIGHT = 52;

interface FeatureIndexListProps {
  kind: CommonKind;
  /** The common entries, while they are edited. */
  selection?: readonly EntranceItem[];
  onPress: (entry: EntranceItem) => void;
}

/** The functions of one kind beside an index of their groups. */
export function FeatureIndexList({ kind, selection, onPress }: FeatureIndexListProps) {
  const { data: groups = [], isLoaded, loading, reload } = useEntryGroups(kind);
  const pane = useRef<ScrollView>(null);
  const [paneHeight, setPaneHeight] = useState(0);
  const [current, setCurrent] = useState(0);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (!groups.length) return <EmptyView code="content" title="暂无数据" onRefresh={reload} />;

  const heights = groups.map((group) => groupEntries(group).length * ROW_HEIGHT);
  const topOf = (index: number) => heights.slice(0, index).reduce((sum, height) => sum + height, 0);
  const jumpTo = (index: number) => {
    clearTimeout(pending.current);
    setCurrent(index);
    pane.current?.scrollTo({ y: topOf(index), animated: false });
  };
  const follow = (offset: number) => {
    // Offsets come in fractions of a point.
    const index = groups.findIndex((_, i) => topOf(i + 1) > offset + 1);
    clearTimeout(pending.current);
    pending.current = setTimeout(() => setCurrent(index < 0 ? groups.length - 1 : index), 100);
  };

  return (
    <View style={styles.panes}>
      <View style={styles.index}>
        <ScrollView>
          {groups.map((group, index) => (
            <TouchableOpacity
              key={index}
              style={[styles.label, index === current && styles.current]}
              onPress={() => jumpTo(index)}
              accessibilityRole="button"
              accessibilityState={{ selected: index === current }}
            >
              {index === current && <View style={styles.bar} />}
              <Text style={[styles.labelText, index === current && styles.currentText]} numberOfLines={2}>
                {groupTitle(group)}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
      <ScrollView
        ref={pane}
        style={styles.rows}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => setPaneHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}
      >
        {groups.map((group, index) =>
          groupEntries(group).map((entry, at) => (
            <TouchableOpacity
              key={`${index}-${entryKey(entry)}`}
              style={[styles.row, index > 0 && at === 0 && styles.first]}
              onPress={() => onPress(entry)}
              accessibilityRole="button"
              accessibilityState={selection && { selected: isAmong(selection, entry) }}
            >
              <EntryIcon entry={entry} size={24} />
              <Text style={styles.name} numberOfLines={1}>
                {entryName(entry)}
              </Text>
              {!selection ? <Chevron /> : isAmong(selection, entry) ? <RemoveMark /> : <AddMark />}
            </TouchableOpacity>
          )),
        )}
        {/* So that the last group can reach the top, too. */}
        <View style={{ height: Math.max(0, paneHeight - heights[heights.length - 1]) }} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row' },
  index: { width: 120, backgroundColor: newBackgroundColor },
  label: { height: ROW_HEIGHT, justifyContent: 'center', paddingLeft: 16, paddingRight: 8 },
  current: { backgroundColor: whiteColor },
  bar: {
    position: 'absolute',
    left: 0,
    width: 5,
    height: 30,
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: primaryColor,
  },
  labelText: { fontSize: 14, color: grayTextColor },
  currentText: { fontWeight: 'bold', color: normalColor },
  rows: { flex: 1, backgroundColor: whiteColor },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  first: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  name: { flex: 1, fontSize: 15 },
});
