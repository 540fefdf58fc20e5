import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { SelectListSheet, type SelectListSheetProps } from '~/components/pickers/SelectListSheet';
import type { TeamRecord } from '~/services/team';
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

  const loadMissing = () => {
    if (list.length) return;
    const load = all ? team.getAllTeamList() : worker ? team.getWorkerProjectTeamList() : team.getProjectTeamList();
    // The next opening of the sheet asks again.
    load.catch(() => {});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, so that the sheet opens with its rows
  useEffect(loadMissing, []);

  return (
    <SelectListSheet {...sheet} data={list} rowKey="teamId" labelKey="teamName" title="选择班组" onShow={loadMissing} />
  );
});
