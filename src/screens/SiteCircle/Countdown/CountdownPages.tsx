import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { PagedListStore } from '~/framework/PagedListStore';
import type { CountdownItem } from '~/services/SiteCircle/countdown';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { CountdownRow } from './CountdownRow';
import { type LauncherType, useCountdownLinks } from './countdownRules';

interface CountdownPagesProps {
  load: (query: object) => Promise<unknown>;
  params: object;
  /** Whether its tab is the one that is shown. */
  isActive?: boolean;
  launcherType?: LauncherType;
  /** Above the rows, once there are any. */
  renderFirst?: (first: CountdownItem) => ReactElement;
  emptyTitle?: string;
}

/** Countdowns page by page. Each list has its own rows, and loads them again whenever the person comes back to it. */
export const CountdownPages = observer(function CountdownPages({
  load,
  params,
  isActive = true,
  launcherType,
  renderFirst,
  emptyTitle = '暂无内容',
}: CountdownPagesProps) {
  const root = useStores();
  const [store] = useState(() => new PagedListStore<CountdownItem>(load, root));
  const { openItem } = useCountdownLinks();
  const [first] = store.list;

  const refresh = () => {
    if (isActive) quietly(store.refreshList());
  };
  useShownAgain(refresh);
  const wasActive = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever its tab is chosen
  useEffect(() => {
    if (isActive && !wasActive.current && store.initLoading === 0) refresh();
    wasActive.current = isActive;
  }, [isActive]);

  return (
    <PagedListView
      store={store}
      params={params}
      frozen={!isActive}
      renderHeader={first && renderFirst ? renderFirst(first) : undefined}
      renderRow={({ item, last }) => (
        <>
          <CountdownRow item={item} onPress={() => openItem(item, launcherType)} />
          {!last && <SectionGap />}
        </>
      )}
      emptyCode="machine"
      emptyTitle={emptyTitle}
    />
  );
});
