import { createMMKV } from 'react-native-mmkv';
import { settings } from '~/settings';

export const MATERIAL_HISTORY = 'materialHistory';
export const IS_FIRST_ENTER_SCHEDULE_MANAGE = 'isFirstEnterScheduleManage';
export const IS_FIRST_SCHEDULE_DETAIL = 'IS_FIRST_SCHEDULE_DETAIL';
export const SCHEDULE_DETAIL_TYPE = 'SCHEDULE_DETAIL_TYPE';
export const SCHEDULE_DETAIL_SCROLL_LEFT = 'SCHEDULE_DETAIL_SCROLL_LEFT';
export const COUNT_WORKER_MACHINE_DRAFT = 'COUNT_WORKER_MACHINE_DRAFT';
export const COMPANY_WATER_MARK_KEY = 'COMPANY_WATER_MARK_KEY';
export const IS_FIRST_ENTER_SUPPLIER_QUOTES = 'isFirstEnterSupplierQuotes';
export const INQUIRY_HELP_NUMS = 'INQUIRY_HELP_NUMS';
export const ENQUIRY_PURCHASE_HINT = 'enquiryPurchaseHint';
export const ENQUIRY_HINT = 'enquiryHint';

/** The support telephone number. */
export const CONTRACT_US_PHONE = settings.hotline;

let opened: ReturnType<typeof createMMKV> | undefined;

/** The device's own key-value storage, for texts that are kept without prefix or JSON. */
export function device() {
  opened ??= createMMKV();
  return opened;
}

const keyOf = (key: string) => `${settings.storagePrefix}:${key}`;

/** The stored value; nothing when there is none or it can't be read. Never fails. */
export async function getItem<T = unknown>(key: string): Promise<T | undefined> {
  try {
    const text = device().getString(keyOf(key));
    return text ? JSON.parse(text) : (text as T | undefined);
  } catch {
    return undefined;
  }
}

/** Never fails, but tells whether the value was stored. */
export async function setItem(key: string, value: unknown): Promise<boolean> {
  try {
    const text = JSON.stringify(value);
    if (text === undefined) device().remove(keyOf(key));
    else device().set(keyOf(key), text);
    return true;
  } catch {
    return false;
  }
}

export async function removeItem(key: string): Promise<boolean> {
  try {
    device().remove(keyOf(key));
    return true;
  } catch {
    return false;
  }
}
