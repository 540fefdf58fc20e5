import { observer } from 'mobx-react-lite';
import { useEffect, useReducer } from 'react';
import { TabView } from '../../components/layout/TabView';
import { UnderlineTabBar } from '../../components/layout/UnderlineTabBar';
import { useStores } from '../../stores/useStores';
import type { ScreenProps } from '../../theme/headers';
import { PersonPostTab } from './PersonPostTab';
import { PostPermissionTab } from './PostPermissionTab';

/** Who has which posts in a project, and what the posts permit. */
export default observer(function PermissionManagerPlus({ navigation, route }: ScreenProps) {
  const { projectId: current } = useStores();
  const projectId: string | undefined = route.params?.projectId || current;
  // Both lists load again whenever it changes: elsewhere posts may have been given or taken.
  const [tabIndex, reload] = useReducer((count: number) => count + 1, 0);

  useEffect(() => navigation.addListener('focus', reload), [navigation]);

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
