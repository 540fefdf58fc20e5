export interface RegionAddress {
  provinceCode?: string;
  provinceName?: string;
  cityCode?: string;
  cityName?: string;
  areaCode?: string;
  areaName?: string;
  street?: string;
}

/** Older records have the whole address as one text. */
export const isFullAddress = (address: RegionAddress | string | null | undefined) =>
  typeof address === 'string' ? Boolean(address.trim()) : Boolean(address?.provinceName && address.street?.trim());
