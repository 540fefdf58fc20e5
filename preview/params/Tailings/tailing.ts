import type { TailingBuyRouteParams } from '~/screens/Tailings/Buy/routes';
import type { TailingRecordRouteParams } from '~/screens/Tailings/Record/routes';
import type { TailingRegisterRouteParams } from '~/screens/Tailings/Register/routes';
import type { TailingSellRouteParams } from '~/screens/Tailings/Sell/routes';
import { tailings } from '../../service/data/tailings';
import { handBack, type Samples } from '../types';

export const tailing: Samples<
  TailingBuyRouteParams & TailingRecordRouteParams & TailingRegisterRouteParams & TailingSellRouteParams
> = {
  BuyTailingList: undefined,
  TailingFavoriteList: undefined,
  TailingHome: undefined,
  TailingMaterialDetail: { id: 'tl9', onRefresh: handBack },
  TailingProjectSelectList: { onSelect: handBack },
  TailingRecord: undefined,
  TailingRecordDetail: [{ id: 'to1' }, { id: 'to3' }, { id: 'to3', show: true }, { id: 'to5' }, { id: 'to6' }],
  TailingSellAddResult: [{ type: 1, id: 'to3' }, { type: 2 }, { type: 3, id: 'to4' }, { type: 4, id: 'to6' }, {}],
  TailingSellCreate: [{}, { materialInfo: tailings.get('tl1') }, { materialInfo: tailings.get('tl5') }],
  TailingSellList: undefined,
  TailingSellMaterialsSelected: { onSelect: handBack },
  TailingSellRegister: { backType: 1 },
  TailingSellRegisterCreate: { type: 1 },
};
