import { useReducer } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PersonPostTab } from './PersonPostTab';
import { PostPermissionTab } from './PostPermissionTab';

/** Who has which posts in a project, and what the posts permit. */
export default function PermissionManagerPlus({ route }: ScreenProps<'PermissionManagerPlus'>) {
  const { projectId } = useFormProject(route.params);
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
}
