import { Geolocation, init } from 'react-native-amap-geolocation';
import { hostModule } from './host';

export interface AMapPosition {
  coords: { latitude: number; longitude: number };
  location?: unknown;
}

/** The phone's position by the map service, whose key the host holds. */
export async function locateByAMap(): Promise<AMapPosition> {
  const key = hostModule('StorageModule')?.AMapKey ?? '';
  await init({ ios: key, android: key });
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition((position) => resolve(position), reject);
  });
}
