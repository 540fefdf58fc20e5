import { observer } from 'mobx-react-lite';
import { useReducer } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { PersonPostTab } from './PersonPostTab';
import { PostPermissionTab } from './PostPermissionTab';

/** Who has which posts in a project, and what the posts permit. */
export default observer(function PermissionManagerPlus({ route }: ScreenProps<'PermissionManagerPlus'>) {
  const { projectId: current } = useStores();
  const projectId = route.params.projectId || current;
  // Both lists load again whenever it changes: elsewhere posts may have been given or taken.
  const [tabIndex, reload] = useReducer((count: number) => count + 1, 0);

  useShownAgain(reload);

  return (
    <TabView
      onChangeTab={reload}
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={48} />}
      pages={[
        { heading: '人员岗位管理', content: <PersonPostTab tabIndex={tabIndex} projectId={projectId} /> },
        { heading: '岗位权限说明', content: <PostPermissionTab tabIndex={tabIndex} projectId={projectId} /> },
      ]}
    />
  );
});
