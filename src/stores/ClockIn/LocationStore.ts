import { observableRef } from 'mobx';
import { PermissionsAndroid } from 'react-native';
import { BaseStore } from '~/framework/BaseStore';
import { locateByAMap } from '~/native/location';
import { getCurrentLocation } from '~/native/NativeBridge';
import { isIOS } from '~/native/platform';
import type { Position } from '~/native/records';
import { getLocationDetail } from '~/services/ClockIn/location';
import { Toast } from '~/utils/feedback';

export type LocationInfo = Partial<Position> & { address?: string; formattedAddress?: string | null };

interface PhonePosition {
  coords: Partial<Position>;
  location?: { address?: string | null };
}

/** Where the phone is, for clock-in and field visits. */
export class LocationStore extends BaseStore {
  @observableRef accessor currentLocation: LocationInfo = {};

  /** The phone asks the person for the right to locate, which covers the module. */
  isAskingRight = false;

  getLocation() {
    return this.keepNewest('currentLocation', isIOS() ? this.locateOnIOS() : this.locateOnAndroid(), {});
  }

  /** The position alone, which `currentLocation` doesn't take over. */
  async getCurrentPosition(): Promise<PhonePosition> {
    if (isIOS()) return (await locateByAMap()) as PhonePosition;
    const position = await getCurrentLocation();
    return { coords: position, location: position as PhonePosition['location'] };
  }

  getAttendanceLocationParams({ address, latitude, longitude } = this.currentLocation) {
    return { punchAddress: address, latitude, longitude };
  }

  private async locateOnAndroid(): Promise<LocationInfo> {
    const location = await locateByHost();
    this.isAskingRight = true;
    let answer: string;
    try {
      answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.ACCESS_COARSE_LOCATION);
    } finally {
      this.isAskingRight = false;
    }
    // On a new phone the right is given only now.
    const isAllowed = answer === PermissionsAndroid.RESULTS.GRANTED;
    return location || (isAllowed && (await locateByHost())) || {};
  }

  private async locateOnIOS(): Promise<LocationInfo> {
    const position = await locateByAMap().catch(() => undefined);
    if (position) return describe(position.location, position.coords);
    Toast.show('定位服务没有开启，请在设置中打开定位服务开关');
    return {};
  }
}

/** Nothing when the host can't tell. */
async function locateByHost(): Promise<LocationInfo | undefined> {
  const position = await getCurrentLocation();
  return position.latitude && position.longitude ? describe(position, position) : undefined;
}

/** The address of a position; the position's own fields win over those of the answer. */
async function describe(asked: unknown, position: Partial<Position>): Promise<LocationInfo> {
  const detail = await getLocationDetail(asked);
  return { ...detail, ...position, address: detail?.formattedAddress ?? undefined };
}
