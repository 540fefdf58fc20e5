import X from 'lucide-react-native/icons/x';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { Region } from '~/services/Organization/region';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

export type PickedRegion = readonly [province: Region, city: Region, area?: Region];

interface ProjectRegionSheetProps {
  visible: boolean;
  title: string;
  onSelectPicker: (...region: PickedRegion) => void;
  onClosePicker: () => void;
}

const PROVINCE = 1;
const CITY = 2;
const AREAS = 3;

/** Asks for province, city and area, one after the other. */
export const ProjectRegionSheet = observer(function ProjectRegionSheet({
  visible,
  title,
  onSelectPicker,
  onClosePicker,
}: ProjectRegionSheetProps) {
  const { addressStore } = useStores();
  const [picked, setPicked] = useState<readonly Region[]>([]);
  const [level, setLevel] = useState(PROVINCE);
  const [isRunning, run] = useRunning();
  const list = [addressStore.provinces, addressStore.citys, addressStore.areas][level - 1];

  const start = useLoaded(async () => {
    // After a complete choice the next one begins afresh.
    if (level === AREAS) setPicked([]);
    setLevel(PROVINCE);
    await addressStore.fetchProvince();
  }, visible);

  const isOpen = useStable(() => visible);
  const pick = async (region: Region) => {
    const regions = [...picked.slice(0, level - 1), region];
    setPicked(regions);
    if (level === AREAS) return onSelectPicker(...(regions as unknown as PickedRegion));
    const next = await (level === PROVINCE
      ? addressStore.fetchCitys(region.code)
      : addressStore.fetchAreas(region.code));
    setLevel(level + 1);
    // Some cities have no districts.
    if (level === CITY && !next.length && isOpen()) onSelectPicker(...(regions as unknown as PickedRegion));
  };

  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClosePicker} appendViewStyles={styles.sheet}>
      <View style={styles.header}>
        <TouchableOpacity
          style={styles.close}
          onPress={onClosePicker}
          accessibilityRole="button"
          accessibilityLabel="关闭"
        >
          <X size={24} color={normalColor} />
        </TouchableOpacity>
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text style={[styles.picked, !picked.length && styles.nothing]}>{picked.at(-1)?.name ?? '省份/地区'}</Text>
      <FlatList
        // Each level starts at its top.
        key={level}
        data={list}
        keyExtractor={({ code }) => code}
        style={isRunning && styles.loading}
        ListEmptyComponent={<RetryLine loading={start.loading} onRetry={start.reload} />}
        renderItem={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => run(() => pick(item))} accessibilityRole="button">
            <Text style={styles.name}>{item.name}</Text>
          </TouchableOpacity>
        )}
      />
    </SheetPopWindow>
  );
});

const styles = StyleSheet.create({
  sheet: { height: 600, maxHeight: '90%', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  header: { height: 56, alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    left: spaces.xs,
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  picked: { paddingHorizontal: 15, paddingVertical: spaces.s, fontSize: fontSizes.body, color: primaryColor },
  nothing: { color: grayTextColor },
  loading: { opacity: 0.5 },
  row: {
    height: 56,
    marginHorizontal: 15,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: normalColor },
});
