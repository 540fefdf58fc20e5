import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SearchableList } from '~/components/search/SearchableList';
import { withLoading } from '~/components/states/withLoading';
import { hostModule } from '~/native/host';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { ProjectPickerPage } from './ProjectPickerPage';
import { useProjectPick } from './useProjectPick';

/** Lets the person choose one of the company's projects, or of their own. */
export default function SelectProject(props: ScreenProps<'SelectProject'>) {
  return (
    <ProjectPickerPage navigation={props.navigation}>
      <Projects {...props} />
    </ProjectPickerPage>
  );
}

const Projects = withLoading(
  ({ projectStore }) => projectStore.projectListLoading,
  ({ projectStore }, { route }: ScreenProps<'SelectProject'>) =>
    projectStore.fetchCompanyProjects(Boolean(route.params.isUser)),
)(
  observer(function Projects(props: ScreenProps<'SelectProject'>) {
    const { companyProjectList } = useStores().projectStore;
    const pick = useProjectPick(props, (link) => hostModule('NavigationModule')?.performActionWithUrl?.(link));
    const rows = useMemo(
      () =>
        companyProjectList.map((project) => {
          const projectId = project.projectId || project.id || '';
          const projectName = project.projectName || project.name || '';
          return { ...project, searchStr: projectName, projectId, projectName };
        }),
      [companyProjectList],
    );

    return (
      <SearchableList
        data={rows}
        rowKey="projectId"
        emptyText="暂无项目"
        onPress={({ projectName, projectId }) => pick({ title: projectName, id: projectId })}
        footer={
          <View style={styles.footer}>
            {props.route.params.showAll && (
              <Button bordered block onPress={() => pick({ title: '全部项目', id: '' })} style={styles.all}>
                所有项目
              </Button>
            )}
          </View>
        }
      />
    );
  }),
);

const styles = StyleSheet.create({ footer: { paddingBottom: 120 }, all: { margin: 12 } });
