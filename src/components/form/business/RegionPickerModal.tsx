import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Region } from '~/services/Organization/region';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { SheetPopWindow } from '../../dialogs/SheetPopWindow';
import { useFollowing } from '../../hooks/useFollowing';
import { useLoaded } from '../../hooks/useLoaded';
import { RetryLine } from '../../states/RetryLine';
import { Text } from '../../text/Text';

interface RegionSelection {
  province: Region;
  city: Region;
  /** Some cities have no districts. */
  area?: Region;
}

interface RegionPickerModalProps {
  title?: string;
  openProvinceCityArea?: boolean;
  /** Province, city and area as far as they are known. */
  selected: readonly Region[];
  onSelect: (selection: RegionSelection) => void;
  /** Closed without another selection. */
  onClose: () => void;
  /** Of what is chosen. */
  color?: string;
}

const CITY = 1;
const AREA = 2;

/** Province, city and area, each chosen from those of the one before. */
export default function RegionPickerModal({
  title,
  openProvinceCityArea,
  selected,
  onSelect,
  onClose,
  color = '#05a5d1',
}: RegionPickerModalProps) {
  const { addressStore } = useStores();
  const [chosen, setChosen] = useFollowing(selected);
  // A level that a tap on its name opened, or else the deepest one that can be chosen.
  const [opened, setOpened] = useState(AREA);
  const [province, city] = chosen;
  const lists = [
    useLoaded(() => addressStore.fetchProvince()),
    useLoaded(async () => (province ? addressStore.fetchCitys(province.code) : []), province?.code),
    useLoaded(async () => (city ? addressStore.fetchAreas(city.code) : []), city?.code),
  ];
  const areas = lists[AREA];
  const last = city && areas.isLoaded && !areas.data?.length ? CITY : AREA;
  const level = Math.min(opened, chosen.length, last);
  const { data, loading, reload } = lists[level];

  const finish = ([province, city, area]: readonly Region[]) => onSelect({ province, city, area });
  const picked = useRef<Region>(undefined);
  const pick = (region: Region) => {
    if (region.code === chosen[level]?.code) {
      if (level !== last) return;
      return region.code === selected[level]?.code ? onClose() : finish(chosen);
    }
    picked.current = region;
    const next = [...chosen.slice(0, level), region];
    setChosen(next);
    setOpened(AREA);
    if (level === AREA) finish(next);
  };
  // Only after a city was picked is it known whether the choice ends there.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is known
  useEffect(() => {
    if (last === CITY && openProvinceCityArea && picked.current === city) finish(chosen);
  }, [last]);

  return (
    <SheetPopWindow isVisible={openProvinceCityArea} dismissCallBack={onClose} appendModalStyles={styles.backdrop}>
      <View style={styles.bar}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <TouchableOpacity style={styles.close} onPress={onClose} accessibilityRole="button">
          <Text style={styles.closeText}>关闭</Text>
        </TouchableOpacity>
      </View>
      <View style={styles.levels}>
        {[...chosen, undefined].slice(0, last + 1).map((region, index) => (
          <TouchableOpacity key={index} style={styles.level} onPress={() => setOpened(index)} accessibilityRole="tab">
            <Text numberOfLines={1} style={index === level && { color }}>
              {region?.name ?? '请选择'}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <FlatList
        // Each list starts at its top.
        key={chosen[level - 1]?.code ?? 'provinces'}
        data={loading === 0 ? data : []}
        keyExtractor={({ code }) => code}
        extraData={chosen}
        initialNumToRender={8}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => pick(item)} accessibilityRole="button">
            <Text numberOfLines={1} style={item.code === chosen[level]?.code && { color }}>
              {item.name}
            </Text>
          </TouchableOpacity>
        )}
        ListEmptyComponent={<RetryLine loading={loading} onRetry={reload} />}
        style={styles.list}
      />
    </SheetPopWindow>
  );
}

const ROW_HEIGHT = 30;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.5)' },
  bar: { height: 50, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: dividerColor },
  title: { alignSelf: 'center', maxWidth: '65%', fontSize: fontSizes.title, fontWeight: 'bold' },
  close: { position: 'absolute', right: 0, height: touchSize, justifyContent: 'center', paddingHorizontal: spaces.m },
  closeText: { fontSize: fontSizes.body, color: grayTextColor },
  levels: { flexDirection: 'row', paddingHorizontal: spaces.s },
  level: { flexShrink: 1, minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.s },
  list: { height: 300 },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: spaces.m },
});
