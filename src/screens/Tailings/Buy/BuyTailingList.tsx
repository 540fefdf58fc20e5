import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { tailingStyles } from '~/screens/Tailings/shared/TailingRow';
import { useTailingList } from '~/screens/Tailings/shared/useTailingList';
import type { TailingItem } from '~/services/Tailings/tailing';
import { TailingStoreTypeEnum } from '~/stores/Tailings/TailingStore';
import { newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { TailingCard } from './TailingCard';
import { distances, EVERYTHING, TailingFilterPanel } from './TailingFilterPanel';

const everything = { type: EVERYTHING.distance, projectIdParam: EVERYTHING.projectId };

/** What the other projects of the company offer, by distance. */
export default function BuyTailingList() {
  const { list, searched } = useTailingList(TailingStoreTypeEnum.BuyTailingList);
  /** What bar and panel show; the list follows with "确定". */
  const [choice, setChoice] = useState(EVERYTHING);
  const applied = useRef(everything);
  const [isChoosing, setChoosing] = useState(false);
  const bar = useRef<View>(null);
  const [panelTop, setPanelTop] = useState(0);

  useHeaderButton('我的收藏', () => push('TailingFavoriteList'), { color: whiteColor });

  const load = (change?: Partial<typeof everything>) => {
    applied.current = { ...applied.current, ...change };
    quietly(list.initList(applied.current));
  };
  const apply = (confirmed: typeof choice) => {
    setChoice(confirmed);
    setChoosing(false);
    load({ type: confirmed.distance, projectIdParam: confirmed.projectId });
  };
  useDeviceEvent('favoriteStateChange', () => load());
  useDeviceEvent<{ projectId?: string; projectName?: string } | undefined>('refreshBuyTailingList', (project) => {
    const { projectId, projectName } = project ?? {};
    setChoice((before) => ({
      ...before,
      ...(projectId ? { projectId } : null),
      ...(projectName ? { projectName } : null),
    }));
    load(projectId ? { projectIdParam: projectId } : undefined);
  });

  return (
    <View style={styles.page}>
      <SearchEntryBar
        dark
        radius
        text="请输入物料名称"
        remote
        store={searched}
        searchKey="tailingsName"
        renderItem={renderRow}
        listProps={greyList}
      />
      <View
        ref={bar}
        style={styles.bar}
        onLayout={() => bar.current?.measureInWindow((_, y, __, height) => setPanelTop(y + height))}
      >
        {[distances.find(({ type }) => type === choice.distance)?.title, choice.projectName].map((text, index) => (
          <TouchableOpacity
            key={index}
            style={styles.condition}
            onPress={() => setChoosing(true)}
            accessibilityRole="button"
          >
            <Text style={styles.text} numberOfLines={1}>
              {text}
            </Text>
            <ChevronDown size={16} color={whiteColor} style={styles.arrow} />
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.list}>
        <PagedListView store={list} params={everything} renderRow={renderRow} emptyTitle="暂无尾料" />
      </View>
      <TailingFilterPanel visible={isChoosing} top={panelTop} choice={choice} onChange={setChoice} onConfirm={apply} />
    </View>
  );
}

const renderRow = ({ item }: { item: TailingItem }) => <TailingCard item={item} style={tailingStyles.gap} />;

const greyList = { white: false, style: { backgroundColor: newBackgroundColor } };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryColor },
  bar: { flexDirection: 'row' },
  condition: {
    flex: 1,
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
  },
  text: { flexShrink: 1, fontSize: fontSizes.body, color: whiteColor },
  arrow: { flexShrink: 0 },
  list: { flex: 1, backgroundColor: newBackgroundColor },
});
