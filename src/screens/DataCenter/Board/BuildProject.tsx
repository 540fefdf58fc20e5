import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { DataTable } from '~/components/table/DataTable';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { BoardProjectRow } from '~/services/DataCenter/companyBoard';
import { statusBarBlueColor } from '~/theme/colors';
import { columnsConstructionProject, createColumn } from './boardColumns';

/** All projects under construction, as the company board had them. */
export default function BuildProject({ route }: ScreenProps<'BuildProject'>) {
  const { projects, projectAmount } = route.params.data ?? {};
  const [, ...counts] = columnsConstructionProject;
  const name = createColumn<BoardProjectRow>(`项目(${projectAmount ?? 0})`, 'projectName', {
    alignItems: 'flex-start',
  });
  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <DataTable
        hasEmpty
        scrollY
        emptyCode="content"
        emptyTitle="暂无记录"
        rowKey="projectId"
        columns={[name, ...counts]}
        dataSource={projects}
        onRow={({ projectId, projectName }) => ({
          onPress: () => push('ProjectDetails', { projectId, title: projectName ?? undefined }),
        })}
      />
    </PrimaryBox>
  );
}
