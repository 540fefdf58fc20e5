/*
 * Lists the projects of the supervision summary and opens the supervision of the one tapped. The
 * card hands back the row it was drawn from, and the row's id and name travel on as parameters.
 */
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { navigate } from '~/navigation/navigate';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { getSuperviseProjectSummary } from '~/services/Supervision/supervise';
import { whiteColor } from '~/theme/colors';
import { ExceptionProjectCard } from './ExceptionProjectCard';

/** The projects whose business doesn't run through the app as it should. */
export default function AbnormalUsageProjectList() {
  // The current place is what the load depends on, so the list is asked for anew when the place
  // changes.
  const load = useLoaded(getSuperviseProjectSummary, useCurrentPlace());
  return (
    <RefreshList
      load={load}
      data={load.data}
      rowKey="projectId"
      ListEmptyComponent={<EmptyView title="暂无数据" />}
      style={{ backgroundColor: whiteColor }}
      renderRow={({ item }) => (
        <ExceptionProjectCard
          data={item}
          onPress={({ projectId, projectName }) => navigate('Supervision', { projectId, projectName })}
        />
      )}
    />
  );
}
