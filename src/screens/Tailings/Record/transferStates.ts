import type { TransferOrder } from '~/services/Tailings/tailing';

export type TransferAction = 'takeIn' | 'revoke' | 'registerAgain';

interface TransferState {
  /** How far the lorry has got. */
  lorry: 'waiting' | 'arrived' | 'revoked';
  /** What the project at the other end does. */
  side: '发货' | '收货';
  /** What this project can do now. */
  action?: TransferAction;
}

const states: Record<number, TransferState> = {
  1: { lorry: 'waiting', side: '发货', action: 'takeIn' },
  2: { lorry: 'arrived', side: '发货' },
  3: { lorry: 'waiting', side: '收货', action: 'revoke' },
  4: { lorry: 'arrived', side: '收货' },
  5: { lorry: 'revoked', side: '收货', action: 'registerAgain' },
};
const unknown: TransferState = { lorry: 'revoked', side: '收货' };

/** What an order shows and offers. One that was `justSent` isn't offered to be revoked at once. */
export function stateOf({ stateType, contactPhone }: TransferOrder, justSent = false) {
  const state = states[Number(stateType)] ?? unknown;
  return {
    ...state,
    action: justSent && state.action === 'revoke' ? undefined : state.action,
    /** Whether the sender can be told of a mistake. */
    canComplain: state.action === 'takeIn' && Boolean(contactPhone),
  };
}
