import { observer } from 'mobx-react-lite';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SelectListSheet, type SelectListSheetProps } from '~/components/pickers/SelectListSheet';
import { RetryLine } from '~/components/states/RetryLine';
import type { TeamRecord } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';

interface TeamPickerProps extends Omit<SelectListSheetProps<TeamRecord>, 'data' | 'rowKey' | 'labelKey' | 'title'> {
  /** Offers every team of the person, not only those of the current project. */
  all?: boolean;
  /** Offers the person's own teams of the current project. */
  worker?: boolean;
}

/** Chooses one of the teams; its children open the sheet. */
export const TeamPicker = observer(function TeamPicker({ all, worker, ...sheet }: TeamPickerProps) {
  const { team } = useStores();
  const list = all ? team.teamList : team.projectTeamList;

  // Each opening of the sheet asks for what is still missing.
  const { loading, reload } = useLoaded(async () => {
    if (list.length) return;
    await (all ? team.getAllTeamList() : worker ? team.getWorkerProjectTeamList() : team.getProjectTeamList());
  });

  return (
    <SelectListSheet
      {...sheet}
      data={list}
      rowKey="teamId"
      labelKey="teamName"
      noteKey={all ? 'projectName' : undefined}
      title="选择班组"
      whenEmpty={loading === 0 ? undefined : <RetryLine loading={loading} onRetry={reload} />}
      onShow={reload}
    />
  );
});
