/*
 * Lists the company's projects with their exception counts and opens a project's own list on a
 * tap. The answer is an object, of which only the list of counts is used. The load is repeated
 * when the place changes and when the screen is shown again, so the counts follow what was done on
 * the screens opened from here.
 */
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { navigate } from '~/navigation/navigate';
import { LaunchType } from '~/screens/Supervision/shared/exceptionKinds';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { ExceptionProjectCard } from './ExceptionProjectCard';

/** The company's projects with exceptions. */
export default function CompanyExceptionProjectList() {
  const { exceptionListStore } = useStores();
  // One constant serves the request and the screen opened next, so both speak of the same kind of
  // exception.
  const excType = LaunchType.YCQD;
  const load = useLoaded(() => exceptionListStore.fetchListCompany({ excType }), useCurrentPlace());
  // What is counted may have been dealt with meanwhile.
  useShownAgain(load.reload);
  // A project name that is null is passed on as undefined, so the next screen's title is either a
  // text or missing.
  return (
    <RefreshList
      load={load}
      data={load.data?.projectExceptionCountVOList}
      rowKey="projectId"
      ListEmptyComponent={<EmptyView title="暂无数据" />}
      style={{ backgroundColor: whiteColor }}
      renderRow={({ item }) => (
        <ExceptionProjectCard
          data={item}
          onPress={({ projectId, projectName }) =>
            navigate('ProjectList', { title: projectName ?? undefined, projectId, excType })
          }
        />
      )}
    />
  );
}
