import { BaseStore } from '../framework/BaseStore';
import { getMaterialCount, type MaterialCountQuery } from '../services/material';

export class MaterialApplyStore extends BaseStore {
  getMaterialCount(query: MaterialCountQuery) {
    return getMaterialCount(query);
  }
}
