import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { View } from 'react-native';
import { SearchableList } from '~/components/search/SearchableList';
import { withLoading } from '~/components/states/withLoading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { ProjectPickerPage } from './ProjectPickerPage';
import { useProjectPick } from './useProjectPick';

/** Asks for the project in which a function is to be used, and opens the function there. */
export default function EntranceProjectPicker(props: ScreenProps<'EntranceProjectPicker'>) {
  return (
    <ProjectPickerPage navigation={props.navigation}>
      <Projects {...props} />
    </ProjectPickerPage>
  );
}

/** Pages that the host draws, whatever routes the module has. */
const isHostPage = (link: string) => link.includes('inspection/add') || link.includes('inspection/detail');

const Projects = withLoading(
  ({ projectStore }) => projectStore.permissionProjectListLoading,
  ({ projectStore }, { route }: ScreenProps<'EntranceProjectPicker'>) =>
    projectStore.fetchCompanyPermissionProjects({ resId: route.params.resId }),
)(
  observer(function Projects(props: ScreenProps<'EntranceProjectPicker'>) {
    const root = useStores();
    const { companyPermissionProjectList } = root.projectStore;
    const pick = useProjectPick(props, (link, project) => {
      root.setProjectId(project.id);
      root.setProjectName(project.title);
      root.setIdentity('PROJECT');
      root.redirect(link, isHostPage(link));
    });
    const rows = useMemo(
      () => companyPermissionProjectList.map((project) => ({ searchStr: project.name, ...project })),
      [companyPermissionProjectList],
    );

    return (
      <SearchableList
        data={rows}
        emptyText="暂无项目"
        onPress={({ name, id }) => pick({ title: name || '', id: id || '' })}
        footer={<View style={{ height: 120 }} />}
      />
    );
  }),
);
