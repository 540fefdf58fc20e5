import type { ReactNode } from 'react';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

// biome-ignore lint/suspicious/noExplicitAny: records are as the caller has them
export interface ViewMoreParams<Item = any> {
  data: readonly Item[];
  /** "查看更多" when it is missing. */
  title?: string;
  renderContentItem: (record: Item) => ReactNode;
  /** Puts each record on a card of its own. */
  isCard?: boolean;
}

export interface ResultRouteParams {
  ContractResult: undefined;
  SeeMoreWorkerInfoList: ViewMoreParams;
}

export const resultRoutes: Routes<ResultRouteParams> = {
  ContractResult: route(() => import('./SubmittedPage'), { options: { headerShown: false } }),
  SeeMoreWorkerInfoList: route(() => import('./ViewMoreScreen'), {
    options: (props) => lightOptions(props.route.params.title ?? '查看更多')(props),
  }),
};
