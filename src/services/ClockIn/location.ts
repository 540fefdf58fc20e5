/*
 * Two thin POST wrappers that send a position to the service and answer with its address or its
 * weather, or null.
 */
import { post } from '~/utils/ApiClient';

export interface LocationDetail {
  formattedAddress?: string | null;
  [field: string]: unknown;
}

/** Turns a position into its address. */
export const getLocationDetail = (position: unknown) => post<LocationDetail | null>('/third/amap/regeo', position);
export const getWeatherDetail = (position: unknown) =>
  post<Record<string, unknown> | null>('/third/weather/detail', position);
