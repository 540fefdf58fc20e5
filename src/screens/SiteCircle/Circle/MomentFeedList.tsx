import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { PagedListStore } from '~/framework/PagedListStore';
import { drawDayHeading } from '~/screens/SiteCircle/shared/DayHeading';
import { dayLabel } from '~/screens/SiteCircle/shared/dayLabel';
import type { CircleMoment } from '~/services/SiteCircle/siteCircle';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { MomentCard } from './moment/MomentCard';

interface MomentFeedListProps {
  /** Moments of all projects without it. */
  project?: { id?: string };
  query?: object;
  /** An origin, or "all". */
  originType?: string;
  /** While it is hidden it loads nothing. */
  frozen?: boolean;
  /** Above the moments, and above what is said when there are none. */
  header?: ReactElement;
  /** Something was done about a moment here, or the person has pulled the list down. */
  onNews?: () => void;
}

/** The moments of a project, a person or a question, day by day. */
export const MomentFeedList = (props: MomentFeedListProps) => {
  const { project, query, originType } = props;
  return <Feed key={JSON.stringify([project?.id, query, originType])} {...props} />;
};

const Feed = observer(function Feed({
  project,
  query,
  originType,
  frozen = false,
  header,
  onNews,
}: MomentFeedListProps) {
  const root = useStores();
  const { circleStore } = root;
  const [store] = useState(
    () =>
      new PagedListStore<CircleMoment>(
        (question) => circleStore.loadList(question),
        root,
        () => ({ projectId: project?.id, ...query, originType: originType === 'all' ? undefined : originType }),
        {
          isNotif: true,
          dataKey: 'moments',
          nextKey: 'nextSequenceId',
          sizeKey: 'size',
        },
      ),
  );

  // What was posted, handled or put right elsewhere shows once the person is back.
  const countEvents = () => (circleStore.eventKeys.publish ?? 0) + (circleStore.eventKeys.operator ?? 0);
  const seen = useRef<number>(undefined);
  const check = useStable(() => {
    const events = countEvents();
    if (frozen || seen.current === events) return;
    const isNews = seen.current !== undefined;
    seen.current = events;
    if (isNews) quietly(store.refreshList({ fromTop: true }));
  });
  useShownAgain(check);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as it becomes visible
  useEffect(check, [frozen]);

  const isShown = (row: CircleMoment) => !(row.id in circleStore.deletedData);
  const hasRows = store.list.some(isShown);
  const tell = useStable(() => onNews?.()) as () => void;
  const renderRow = useStable(({ item }: { item: CircleMoment }) => <FeedRow row={item} callback={tell} />);

  return (
    <>
      {!hasRows && header}
      <PagedListView
        store={store}
        frozen={frozen}
        checkFilter={(rows) => rows.filter(isShown)}
        groupOf={({ gmtCreate }) => dayLabel(gmtCreate)}
        renderGroupHeader={drawDayHeading}
        renderRow={renderRow}
        renderHeader={header}
        onRefresh={onNews}
        emptyCode="machine"
        emptyTitle="暂无内容"
      />
    </>
  );
});

/** Drawn again only when its own moment has changed. */
const FeedRow = observer(function FeedRow({ row, callback }: { row: CircleMoment; callback: () => void }) {
  const { circleStore } = useStores();
  const changed = useMemo(() => computed(() => circleStore.changedData[row.id]), [circleStore, row.id]).get();
  return <MomentCard data={changed ?? row} callback={callback} />;
});
