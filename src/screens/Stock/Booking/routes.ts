import { route } from '~/navigation/route';
import type { RouteConfig, Routes } from '~/navigation/types';
import type { StockDocument } from '~/services/Stock/stock';
import type { StockDraft } from '~/stores/Stock/StockDraft';
import { darkOptions, lightOptions } from '~/theme/headers';

type InName = 'ReceivingIn' | 'DirectIn' | 'ReturnIn' | 'TransferIn';
export type StockName = InName | 'ReceivingOut' | 'TransferOut' | 'WastageOut' | 'ReturnOut';
export type StockSelectionRoute = `${StockName}WarehouseSelectMaterial`;
export type StockSearchRoute = `${StockSelectionRoute}Search`;
export type StockFormRoute = `${StockName}WarehouseCreate` | 'OutWastageCreate';
export type StockResultRoute = `${InName | 'ReceivingOut' | 'TransferOut'}WarehouseResult`;

/** The document that the screen below writes; without one a new document begins. */
interface WithDraft {
  draft?: StockDraft;
}

interface AboveForm {
  /** The key of the selection below, where a form has opened that: both close when all is chosen. */
  selection?: string;
}

export interface StockBookingRouteParams
  extends Record<StockSelectionRoute, WithDraft>,
    Record<StockSearchRoute, WithDraft & AboveForm>,
    /** With `id` it edits a saved document, with `approveData` it submits one again. */
    Record<StockFormRoute, WithDraft & { id?: string; approveData?: StockDocument }>,
    /** `edit` is 0 after an edit. */
    Record<StockResultRoute, { id?: string; edit?: number }> {
  StockInChooser: undefined;
  StockOutChooser: undefined;
  DirectInWarehouseMaterialAdd: WithDraft & AboveForm & { type?: 'select' | 'search'; name?: string };
}

const noHeader = { options: { headerShown: false } };
const form = (title: string) => route<object>(() => import('./StockDocumentForm'), { options: lightOptions(title) });
const result = () => route<object>(() => import('./StockResultPage'), noHeader);

const family = <Name extends StockName>(name: Name, title: string) =>
  ({
    [`${name}WarehouseSelectMaterial`]: route(() => import('./StockSelection'), { options: lightOptions(title) }),
    [`${name}WarehouseSelectMaterialSearch`]: route(() => import('./StockSelectionSearch'), noHeader),
    [`${name}WarehouseCreate`]: form(title),
  }) as Record<`${Name}Warehouse${'SelectMaterial' | 'SelectMaterialSearch' | 'Create'}`, RouteConfig>;

export const stockBookingRoutes: Routes<StockBookingRouteParams> = {
  StockInChooser: route(() => import('./StockChooser'), {
    path: 'warehouse/in',
    options: lightOptions('选择入库方式'),
  }),
  StockOutChooser: route(() => import('./StockChooser'), {
    path: 'warehouse/out',
    options: lightOptions('选择出库方式'),
  }),
  ...family('ReceivingIn', '收料单入库'),
  ...family('DirectIn', '直接入库'),
  ...family('ReturnIn', '退还入库'),
  ...family('TransferIn', '调拨入库'),
  ...family('ReceivingOut', '领用出库'),
  ...family('TransferOut', '调拨出库'),
  ...family('WastageOut', '损耗出库'),
  ...family('ReturnOut', '退货出库'),
  OutWastageCreate: form('损耗出库'),
  DirectInWarehouseMaterialAdd: route(() => import('./DirectInWarehouseMaterialAdd'), {
    options: darkOptions('新增材料'),
  }),
  ReceivingInWarehouseResult: result(),
  DirectInWarehouseResult: result(),
  ReturnInWarehouseResult: result(),
  TransferInWarehouseResult: result(),
  ReceivingOutWarehouseResult: result(),
  TransferOutWarehouseResult: result(),
};
