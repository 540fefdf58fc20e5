import { navigate } from '~/navigation/navigate';
import { quietly } from '~/utils/quietly';
import type { CountSheet } from './CountSheet';

/** Lets the person choose what is counted. What has figures stays, whatever is chosen. */
export const chooseItems = (sheet: CountSheet, onChosen?: () => void) =>
  navigate('WorkerMachineSelectList', {
    selectList: sheet.rows,
    onSelectList: () => {
      onChosen?.();
      quietly(sheet.complete());
    },
    titleName: `增减${sheet.kind.itemName}`,
    descTitle: '',
    selectType: sheet.kind.listType,
    projectId: sheet.projectId,
  });
