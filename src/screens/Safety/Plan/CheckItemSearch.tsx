import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SearchHeader } from '~/components/search/SearchHeader';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { TickList } from '~/framework/TickList';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { type Offer, templateOffers } from './itemRules';
import { TemplateChoice } from './TemplateChoice';

/** Finds templates by their names. */
export default function CheckItemSearch({ route }: ScreenProps<'CheckItemSearch'>) {
  const { callbackSearchCheckItem } = route.params;
  const { safetyStore } = useStores();
  const [ticks] = useState(() => new TickList<Offer>('key'));
  const text = useRef('');
  const [failures, setFailures] = useState(0);
  const { data, isLoaded, loading, reload } = useLoaded(
    () => safetyStore.fetchSecurityTemplate(text.current ? { name: text.current } : undefined),
    failures,
  );
  const hasFailed = Boolean(failureOf(loading));
  const found = hasFailed ? undefined : data;
  // After a failure nothing is left of what was found for an earlier text.
  const search = () => (hasFailed ? setFailures(failures + 1) : reload());
  const close = () => closeScreen(route.key);

  // Ticks belong to the answer that they were set in.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another answer is another choice
  useEffect(() => ticks.replace([]), [found, ticks]);

  return (
    <View style={styles.page}>
      <SearchHeader
        placeholder="请输入需要检查的项目"
        onCancel={close}
        onChangeText={(typed) => {
          text.current = typed.slice(0, 100);
          search();
        }}
      />
      <TemplateChoice
        offers={templateOffers(found)}
        ticks={ticks}
        loading={isLoaded && !hasFailed ? undefined : <RetryLine loading={loading} onRetry={search} />}
        onCancel={close}
        onAdd={() => {
          callbackSearchCheckItem?.(ticks.rows.map(({ category, item }) => ({ ...item, sort: item.sort ?? category })));
          close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
