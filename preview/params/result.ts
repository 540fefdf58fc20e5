import type { ResultRouteParams } from '~/screens/Common/Result/routes';
import { people } from '../service/data/people';
import type { Samples } from './types';

export const result: Samples<ResultRouteParams> = {
  ContractResult: undefined,
  SeeMoreWorkerInfoList: { data: people, title: '培训信息', isCard: true, renderContentItem: () => null },
};
