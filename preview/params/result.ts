import type { ResultRouteParams } from '../../src/screens/Result/routes';
import { people } from '../service/data/people';

export const result: Record<keyof ResultRouteParams, object | undefined> = {
  ContractResult: undefined,
  SeeMoreWorkerInfoList: { data: people, title: '培训信息', isCard: true },
};
