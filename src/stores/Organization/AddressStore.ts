import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { getAreas, getCitys, getProvinces, type Region } from '~/services/Organization/region';

/** Provinces, the cities of one and the areas of one of these, for region pickers. */
export class AddressStore extends BaseStore {
  @observableRef accessor provinces: readonly Region[] = [];
  @observableRef accessor citys: readonly Region[] = [];
  @observableRef accessor areas: readonly Region[] = [];

  async fetchProvince() {
    const provinces = (await getProvinces()) ?? [];
    this.keep({ provinces });
    return provinces;
  }

  async fetchCitys(provinceCode: string) {
    const citys = (await getCitys(provinceCode)) ?? [];
    this.keep({ citys });
    return citys;
  }

  async fetchAreas(cityCode: string) {
    const areas = (await getAreas(cityCode)) ?? [];
    this.keep({ areas });
    return areas;
  }
}
