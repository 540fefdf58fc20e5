import type { DocumentRouteParams } from '~/screens/Workbench/Document/routes';
import type { Samples } from '../types';

export const documents: Samples<DocumentRouteParams> = {
  ReceiveDocList: undefined,
  SendDocList: undefined,
  ReceiveDocCreate: {},
  SendDocCreate: {},
  ReceiveDocDetails: [
    { id: 'receive-1', isReceiveRoute: true },
    { id: 'send-1', isReceiveRoute: false },
  ],
  ReceiveReader: {
    detail: { readPerson: [{ orgName: '陈国强' }, { orgName: '林晓燕' }], unreadPerson: [{ orgName: '王建军' }] },
  },
};
