import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { DataTable } from '~/components/table/DataTable';
import { hostModule } from '~/native/host';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { LoadedPart } from '~/screens/DataCenter/shared/LoadedPart';
import type { BoardProjectRow } from '~/services/DataCenter/companyBoard';
import { useStores } from '~/stores/useStores';
import { escapeValue, uriPrefix } from '~/utils/links';
import { BoardHeading, BoardPage } from './BoardPage';
import { columnsConstructionProject } from './boardColumns';
import { useBoard } from './useBoard';

/** The host shows each project's board in a showing of its own. */
const openProject = ({ projectId, projectName }: BoardProjectRow) =>
  hostModule('NavigationModule')?.performActionWithUrl?.(
    `${uriPrefix}companyBoard/projectDetails?projectId=${escapeValue(projectId)}&title=${escapeValue(projectName ?? '')}`,
  );

/** The company's projects under construction, and what it earns and spends. */
export default function CompanyBoard({ route }: ScreenProps<'CompanyBoard'>) {
  const { companyBoardStore, companyId } = useStores();
  const projects = useLoaded(() => companyBoardStore.fetchConstructionProject(), companyId);
  const board = useBoard({ isHidden: route.params.isHidden, title: '公司看板', profitLabel: '项目利润(万元)' });
  useShownAgain(() => Promise.all([projects.reload(), board.statistics.reload()]));

  return (
    <BoardPage board={board}>
      <BoardHeading
        title="在建项目总数："
        count={projects.data?.projectAmount}
        onMore={projects.data && (() => push('BuildProject', { data: projects.data }))}
      />
      <LoadedPart load={projects}>
        <DataTable
          hasEmpty
          emptyCode="table"
          rowKey="projectId"
          columns={columnsConstructionProject}
          dataSource={projects.data?.projects?.slice(0, 8)}
          onRow={(row) => ({ onPress: () => openProject(row) })}
        />
      </LoadedPart>
      <SectionGap />
    </BoardPage>
  );
}
