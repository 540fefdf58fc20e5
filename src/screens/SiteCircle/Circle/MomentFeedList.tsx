import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { PagedListStore } from '~/framework/PagedListStore';
import { type CircleMoment, getMomentCount, getMomentList, type MomentCount } from '~/services/siteCircle';
import type { CircleEvent } from '~/stores/CircleStore';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { drawDayHeading } from '../shared/DayHeading';
import { dayLabel } from '../shared/dayLabel';
import { MomentCard } from './moment/MomentCard';

interface MomentFeedListProps {
  /** Moments of all projects without it. */
  project?: { id?: string };
  query?: object;
  /** An origin, or "all". */
  originType?: string;
  /** The events after which the list loads again once the person is back. */
  initKeys?: readonly CircleEvent[];
  isFocused?: boolean;
  /** While it is hidden it loads nothing. */
  frozen?: boolean;
  /** Given the counts that belong to the list. */
  renderListHeader?: (count: MomentCount) => ReactElement;
  checkItem?: (moment: CircleMoment) => boolean;
  /** Before a pull-down reloads. */
  onRefresh?: () => void;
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
  initKeys,
  isFocused,
  frozen = false,
  renderListHeader,
  checkItem,
  onRefresh,
}: MomentFeedListProps) {
  const root = useStores();
  const { circleStore } = root;
  const [count, setCount] = useState<MomentCount>({});
  const [store] = useState(
    () =>
      new PagedListStore<CircleMoment>(
        getMomentList,
        root,
        () => ({ projectId: project?.id, ...query, originType: originType === 'all' ? undefined : originType }),
        {
          isNotif: true,
          dataKey: 'moments',
          nextKey: 'nextSequenceId',
          sizeKey: 'size',
          onRefresh: (rows) => circleStore.refreshChangedData(rows),
        },
      ),
  );

  const loadCount = useStable(() => {
    if (!renderListHeader) return;
    quietly(getMomentCount(store.params).then((answer) => setCount(answer ?? {})));
  });
  useEffect(() => {
    if (!frozen) loadCount();
  }, [frozen, loadCount]);

  const watched = initKeys?.map((key) => circleStore.eventKeys[key] ?? 0).join();
  const seen = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: events are looked at on return only
  useEffect(() => {
    if (frozen || !isFocused || watched === undefined) return;
    const isNews = seen.current !== undefined && seen.current !== watched;
    seen.current = watched;
    if (!isNews) return;
    quietly(store.refreshList({ fromTop: true }));
    loadCount();
  }, [frozen, isFocused, store]);

  const newest = (row: CircleMoment) => circleStore.changedData[row.id] ?? row;
  const isShown = (row: CircleMoment) => !(row.id in circleStore.deletedData) && (!checkItem || checkItem(newest(row)));
  const renderRow = useStable(({ item }: { item: CircleMoment }) => <FeedRow row={item} callback={loadCount} />);

  return (
    <PagedListView
      store={store}
      frozen={frozen}
      checkFilter={(rows) => rows.filter(isShown)}
      groupOf={({ gmtCreate }) => dayLabel(gmtCreate)}
      renderGroupHeader={drawDayHeading}
      renderRow={renderRow}
      renderHeader={renderListHeader?.(count)}
      onRefresh={() => {
        onRefresh?.();
        loadCount();
      }}
      emptyCode="machine"
      emptyTitle="暂无内容"
    />
  );
});

/** Drawn again only when its own moment has changed. */
const FeedRow = observer(function FeedRow({ row, callback }: { row: CircleMoment; callback: () => void }) {
  const { circleStore } = useStores();
  const changed = useMemo(() => computed(() => circleStore.changedData[row.id]), [circleStore, row.id]).get();
  return <MomentCard data={changed ?? row} callback={callback} />;
});
