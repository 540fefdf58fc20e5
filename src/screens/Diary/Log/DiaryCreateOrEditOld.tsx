/*
 * Prepares what the log form starts from and opens it once that is known. An edit loads the
 * existing log, a new log for today loads the site's weather, and a new log for another day starts
 * empty. If the weather fails, the user can retry or go on without it, which turns the weather off
 * and loads again with an empty start.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { useSaidHere } from '~/components/states/useSaidHere';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ConstructionLogEntry, SiteWeather } from '~/services/Diary/constructionLog';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { LogForm } from './LogForm';

type Props = ScreenProps<'DiaryCreateOrEditOld'>;

/** Writes the log of a day, or changes it. A link can lead on to another one. */
export default function DiaryCreateOrEditOld(props: Props) {
  const { projectId, id, date } = props.route.params;
  // The key remounts everything when project, log or day changes, for instance from
  // "7,,2026-12-27" to "7,,2026-12-28". Without it the weather choice and the form's starting
  // values would carry over, since both are set at mount.
  return <OpenedLog key={[projectId, id, date].join()} {...props} />;
}

function OpenedLog({ route, navigation }: Props) {
  const { isToday, isEdit, id } = route.params;
  const project = useFormProject(route.params);
  const root = useStores();
  const { diaryStore } = root;
  // Weather is fetched just for a new log of today; an edit keeps what was recorded.
  const [hasWeather, setHasWeather] = useState(Boolean(isToday && !isEdit));

  const load = useLoaded(async (): Promise<ConstructionLogEntry | SiteWeather | null> => {
    // Who writes is said by the host, perhaps only after the screen has opened.
    await root.getUserId();
    // An edit without an id resolves to null and so ends in the gone state below, not in a blank
    // form.
    if (isEdit) return id ? diaryStore.fetchDiaryDetailInfo(id) : null;
    return hasWeather ? diaryStore.fetchDiaryWeatherInfo({ projectId: project.projectId }) : {};
  }, hasWeather);

  // The hasWeather test matters: after going on without weather, a failure falls through to the
  // general load state.
  const failure = failureOf(load.loading);
  if (hasWeather && failure) {
    return <WeatherFailure message={failure.message} onRetry={load.reload} onGoOn={() => setHasWeather(false)} />;
  }
  const isGone = isEdit && isEmptyRecord(load.data);
  if (!load.isLoaded || isGone) return <LoadState loading={load.loading} onRefresh={load.reload} isGone={isGone} />;
  return <LogForm route={route} navigation={navigation} project={project} known={load.data ?? {}} />;
}

interface WeatherFailureProps {
  message?: string;
  onRetry: () => void;
  onGoOn: () => void;
}

function WeatherFailure({ message, onRetry, onGoOn }: WeatherFailureProps) {
  useSaidHere(message);
  return (
    <EmptyView
      code="500"
      title={message || '天气加载失败'}
      actionStyle={styles.actions}
      action={
        <>
          <Button bordered onPress={onRetry}>
            立即刷新
          </Button>
          <Button onPress={onGoOn}>自己填写天气</Button>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ actions: { gap: spaces.edge } });
