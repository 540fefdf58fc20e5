import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { RetryLine } from '~/components/states/RetryLine';
import { TickList } from '~/framework/TickList';
import { closeScreen, navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SafetyCheckItem } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { chosenItems, type Offer, ownOffer, templateOffers } from './itemRules';
import { TemplateChoice } from './TemplateChoice';

/** Chooses what a plan has checked: from the templates, or what the person makes up. */
export default function CheckItem({ navigation, route }: ScreenProps<'CheckItem'>) {
  const { items = [], callbackCheckItem } = route.params;
  const { safetyStore } = useStores();
  const templates = useLoaded(() => safetyStore.fetchSecurityTemplate());
  const [own, setOwn] = useState(() =>
    items.filter(({ templateId }) => !templateId).map((item, index) => ownOffer(item, String(index))),
  );
  const [ticks] = useState(
    () =>
      new TickList<Offer>('key', [
        ...own,
        // Known by their keys before the templates have come.
        ...items.flatMap((item) => (item.templateId ? { key: item.templateId, category: item.sort ?? '', item } : [])),
      ]),
  );
  const [found, setFound] = useState<readonly Offer[]>([]);
  const offered = [...own, ...templateOffers(templates.data)];
  const offers = [...offered, ...found.filter(({ key }) => !offered.some((offer) => offer.key === key))];
  const noteChange = useUnsavedWork();

  const addOwn = (item: SafetyCheckItem) => {
    noteChange();
    const offer = ownOffer(item, String(own.length));
    setOwn([...own, offer]);
    ticks.replace([...ticks.rows, offer]);
  };
  useHeaderButton('自定义', () => navigate('CustomCheckItem', { callbackCustomCheckItem: addOwn }));

  const tickFound = (items: readonly SafetyCheckItem[]) => {
    const added = items.flatMap((item) => templateOffers([{ sort: item.sort, securityTemplateList: [item] }]));
    // They count also while the templates can't be loaded here.
    setFound([...found.filter(({ key }) => !added.some((offer) => offer.key === key)), ...added]);
    ticks.replace([...ticks.rows, ...added.filter((offer) => !ticks.has(offer))]);
  };

  return (
    <View style={styles.page}>
      <SearchEntryBar
        text="请输入需要检查的项目"
        onPress={() => navigate('CheckItemSearch', { callbackSearchCheckItem: tickFound })}
      />
      <TemplateChoice
        hasCategoryTicks
        offers={offers}
        ticks={ticks}
        loading={templates.isLoaded ? undefined : <RetryLine loading={templates.loading} onRetry={templates.reload} />}
        onCancel={() => onBack(navigation)}
        onAdd={() => {
          callbackCheckItem?.(chosenItems(items, offers, ticks.has));
          closeScreen(route.key);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
