import { useHere } from '~/components/hooks/useHere';
import { navigate } from '~/navigation/navigate';
import { groupBy } from '~/utils/ArrayHelper';
import { quietly } from '~/utils/quietly';
import type { CountSheet } from './CountSheet';
import { isCounted, itemOf } from './countRules';

/** Lets the person choose what is counted. What has figures stays, whatever is chosen. */
export function useItemChoice(sheet: CountSheet) {
  const here = useHere();
  return async (onChosen?: () => void) => {
    // The choice replaces his list: what isn't here yet would be gone from it.
    if (sheet.loading !== 0) await here(sheet.completeFirst());
    navigate('WorkerMachineSelectList', {
      selectList: groupBy(sheet.rows, itemOf).map(({ data }) => data.find(isCounted) ?? data[0]),
      onSelectList: () => {
        onChosen?.();
        // In the picker they can also be renamed.
        quietly(sheet.complete(isCounted, true));
      },
      titleName: `增减${sheet.kind.itemName}`,
      descTitle: '',
      selectType: sheet.kind.listType,
      projectId: sheet.projectId,
    });
  };
}
