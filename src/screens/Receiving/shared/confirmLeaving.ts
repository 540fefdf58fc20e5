import { confirmLoss } from '~/components/hooks/useUnsavedWork';

/** Counts and photos can't be made again once the lorry has gone. Asks nothing while nothing was entered. */
export const confirmLeaving = (isChanged: boolean) => isChanged && confirmLoss('填写的内容尚未提交，确定离开吗？');
