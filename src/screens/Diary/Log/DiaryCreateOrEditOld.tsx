import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ConstructionLogEntry, SiteWeather } from '~/services/constructionLog';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { LogForm } from './LogForm';

type Props = ScreenProps<'DiaryCreateOrEditOld'>;

/** Writes the log of a day, or changes it. A link can lead on to another one. */
export default function DiaryCreateOrEditOld(props: Props) {
  const { projectId, id, date } = props.route.params;
  return <OpenedLog key={[projectId, id, date].join()} {...props} />;
}

function OpenedLog({ route, navigation }: Props) {
  const { projectId, isToday, isEdit, id } = route.params;
  const root = useStores();
  const { diaryStore } = root;
  const [hasWeather, setHasWeather] = useState(Boolean(isToday && !isEdit));

  const load = useLoaded(async (): Promise<ConstructionLogEntry | SiteWeather | null> => {
    // Who writes is said by the host, perhaps only after the screen has opened.
    await root.getUserId();
    if (isEdit) return id ? diaryStore.fetchDiaryDetailInfo(id) : null;
    return hasWeather ? diaryStore.fetchDiaryWeatherInfo({ projectId }) : {};
  }, hasWeather);

  if (hasWeather && failureOf(load.loading) && !load.isLoaded) {
    return (
      <EmptyView
        code="500"
        title={failureOf(load.loading)?.message || '天气加载失败'}
        actionStyle={styles.actions}
        action={
          <>
            <Button bordered onPress={load.reload}>
              立即刷新
            </Button>
            <Button onPress={() => setHasWeather(false)}>自己填写天气</Button>
          </>
        }
      />
    );
  }
  const isGone = isEdit && isEmptyRecord(load.data);
  if (!load.isLoaded || isGone) return <LoadState loading={load.loading} onRefresh={load.reload} isGone={isGone} />;
  return <LogForm route={route} navigation={navigation} known={load.data ?? {}} />;
}

const styles = StyleSheet.create({ actions: { gap: spaces.edge } });
