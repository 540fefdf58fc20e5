import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { CircleContextProvider } from './CircleContext';
import { MomentCard } from './moment/MomentCard';

/** Signed out, too slow or too often: the moment is there all the same. */
const passing = [401, 408, 429];

/** One moment, as it has become since. */
export default observer(function CircleDetail({ navigation, route }: ScreenProps<'CircleDetail'>) {
  const { id } = route.params;
  const { circleStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(() => circleStore.getDetail(id), id);
  // Its order may have been dealt with meanwhile.
  useShownAgain(reload);
  const moment = data?.id ? (circleStore.changedData[id] ?? data) : undefined;
  // The service refuses what was deleted; without a network there is no code, and a broken service has one from 500 on.
  const code = Number(failureOf(loading)?.code);
  const isRefused = !isLoaded && code < 500 && !passing.includes(code);

  if (id in circleStore.deletedData || isRefused || (isLoaded && !moment)) {
    return <EmptyView code="content" title="该动态已删除" />;
  }
  if (!moment) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <CircleContextProvider navigation={navigation}>
      <ScrollView>
        <MomentCard data={moment} />
      </ScrollView>
    </CircleContextProvider>
  );
});
