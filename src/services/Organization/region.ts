import { get } from '~/utils/ApiClient';

export interface Region {
  code: string;
  name: string;
}

export const getProvinces = () => get<Region[] | null>('/dictionary/region/province/v1', {});
export const getCitys = (provinceCode: string) => get<Region[] | null>('/dictionary/region/city/v1', { provinceCode });
export const getAreas = (cityCode: string) => get<Region[] | null>('/dictionary/region/area/v1', { cityCode });
