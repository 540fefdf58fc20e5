import type { AttendancePlace } from '~/services/ClockIn/attendance';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** The point of a place, whose coordinates may be missing or come as text. */
export function pointOf(place: AttendancePlace | null | undefined): MapPoint | undefined {
  const latitude = Number(place?.latitude);
  const longitude = Number(place?.longitude);
  return latitude && longitude ? { latitude, longitude } : undefined;
}

export const hasCoordinates = (place: AttendancePlace) => Boolean(pointOf(place));
