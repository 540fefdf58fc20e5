import { get } from '../utils/ApiClient';

/** What can be repaired on leased material, or be wrong with it. */
export const getRepairList = () => get<readonly string[] | null>('/category/scaffold/lease/repair/item/list');
