import { createElement } from 'react';
import type { ResultRouteParams } from '~/screens/Common/Result/routes';
import { daysAgo } from '../service/data/dates';
import { people } from '../service/data/people';
import type { Samples } from './types';

export const result: Samples<ResultRouteParams> = {
  ContractResult: undefined,
  SeeMoreWorkerInfoList: {
    data: people,
    title: '培训信息',
    isCard: true,
    renderContentItem({ userName }) {
      // Tools read this list without React Native.
      const { Text } = require('~/components/text/Text');
      return createElement(Text, null, `${userName}　三级安全教育　${daysAgo(30)}`);
    },
  },
};
