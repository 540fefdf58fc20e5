/*
 * Keeps a worker's bank cards as a list on the member, with the card edited last in front.
 */
import { members } from '../data/workforce';
import { type Endpoints, Refusal } from '../types';

export const bank: Endpoints = {
  'POST /worker/app/team/bankcard/edit/v1': ({ workerId, bankCardNo, bankCardId }) => {
    const { bankCards } = members.find(workerId);
    const known = bankCards.find((card) => card.id === bankCardId || card.bankCardNo === bankCardNo);
    if (!known && !bankCardNo) throw new Refusal('银行卡号不能为空');
    const chosen = known ?? {
      id: `card-${workerId}-${bankCards.length + 1}`,
      openBank: '中国工商银行杭州分行',
      bankCardNo,
    };
    // A known card moves to the front with its stored fields unchanged; an unknown one is added
    // there, none removed.
    members.change(workerId, { bankCards: [chosen, ...bankCards.filter((card) => card !== known)] });
  },
  'GET /worker/app/team/bankcard/list/v1': ({ workerId }) => members.find(workerId).bankCards,
};
