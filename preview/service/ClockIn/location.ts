/*
 * Answers the location and weather requests with fixed values, whatever the query holds.
 */
import { address } from '../data/places';
import type { Endpoints } from '../types';

export const location: Endpoints = {
  'POST /third/amap/regeo': () => ({ formattedAddress: address }),
  'POST /third/weather/detail': () => ({ weather: '多云', temperature: '12' }),
};
