import { action, computed, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { getCurrentLocation } from '~/native/NativeBridge';
import { getLocationDetail, getWeatherDetail } from '~/services/ClockIn/location';
import { plainCopy } from '~/utils/plainCopy';
import { quietly } from '~/utils/quietly';
import { COMPANY_WATER_MARK_KEY, getItem, setItem } from '~/utils/storage';
import {
  type CurrentData,
  type CurrentKey,
  currentKeys,
  WatermarkCategoryTable,
  type WatermarkTemplate,
  withoutReadings,
  withReadings,
} from './watermarks';

/** How long a photo waits for the phone to say where it is. */
const MAX_WAIT = 5000;

type Place = Partial<Record<'latitude' | 'longitude', unknown>>;

/** By more than the hundred metres or so that a phone may err. */
const isElsewhere = (here: Place, before: Place) =>
  Math.abs(Number(here.latitude) - Number(before.latitude)) > 0.001 ||
  Math.abs(Number(here.longitude) - Number(before.longitude)) > 0.001;

/** The watermark of the camera: which one was chosen, and what it shows about here and now. */
export class CameraStore extends BaseStore {
  @observableRef accessor currentData: CurrentData = {};
  /** As it was chosen and filled in, without what has been read since. */
  @observableRef private accessor chosen: WatermarkTemplate | undefined;
  /** Whether it's still open where the last photo was taken. */
  @observable accessor isPlacing = false;

  readonly currentKeys = currentKeys;

  private readings = 0;
  /** By kind, the reading that its value is of. */
  private readonly readIn: Partial<Record<CurrentKey, number>> = {};
  /** Of the newest reading: the phone has answered, and the address is on its way. */
  private placing: ReturnType<CameraStore['readPlace']> | undefined;

  /** Empty until the camera has opened once. */
  @computed get watermarkData(): Partial<WatermarkTemplate> {
    return this.chosen ? withReadings(this.chosen, this.currentData) : {};
  }

  /** For the camera as it opens: the company's own watermark, with nothing in it that was read earlier. */
  async getLocWatermarkData() {
    // A photo that waits in a camera below keeps what it says.
    this.keep({ isPlacing: false });
    this.choose(undefined);
    const reading = this.readAfresh();
    const key = await this.storageKey();
    const stored = await getItem<WatermarkTemplate>(key);
    // Whoever has picked one meanwhile keeps it.
    if (!this.chosen) this.choose(stored?.name && stored.formItem ? stored : WatermarkCategoryTable[0].children[0]);
    await reading;
  }

  /** Takes effect at once, and is kept whatever comes of the readings. */
  async setWatermarkData(template: WatermarkTemplate) {
    const chosen = this.choose(template);
    const reading = this.getCurrentData();
    const key = await this.storageKey();
    if (this.chosen === chosen) await setItem(key, plainCopy(chosen));
    await reading;
  }

  editWatermarkData(changes: Pick<WatermarkTemplate, 'data' | 'checkedList'>) {
    return this.setWatermarkData({ ...(this.watermarkData as WatermarkTemplate), ...changes });
  }

  /** For who has been away from the camera, perhaps to another place: nothing read before goes onto the next photo. */
  readAfresh() {
    for (const key of currentKeys) this.readIn[key] = this.readings + 1;
    this.keep({ currentData: {} });
    return this.getCurrentData();
  }

  /** Reads what is current. Place and weather join when they come; what fails keeps its value of this visit. */
  async getCurrentData() {
    const reading = ++this.readings;
    const read = async (key: CurrentKey, position?: object) => {
      const value = await this.getCurrentKey(key, position);
      if (value) this.take(reading, { [key]: value });
    };
    const isKnown = this.root.getUserId().then(() => read('currentUser'));
    quietly(isKnown, read('currentDate'));
    try {
      this.placing = this.readPlace(reading);
      const { described } = await this.placing;
      await read('currentWeather', await described);
    } catch {
      // The client has told of a failed request; a phone without a position has no place to show.
    }
    await isKnown.catch(() => {});
  }

  async getCurrentKey(key: string, position?: object) {
    switch (key) {
      case 'currentLocation':
        return { ...position };
      case 'currentDate':
        return Date.now();
      case 'currentWeather':
        return getWeatherDetail(position);
      case 'currentUser':
        return { userId: this.root.userId, userName: this.root.orgName };
    }
  }

  /** Reads one kind anew, for whoever taps its line. */
  async readAgain(key: CurrentKey) {
    const reading = ++this.readings;
    const place = await this.describe(await getCurrentLocation());
    const value = await this.getCurrentKey(key, place);
    if (value) this.take(reading, { currentLocation: place, [key]: value });
    return value;
  }

  private async readPlace(reading: number) {
    const position = await getCurrentLocation();
    const known = this.currentData.currentLocation;
    // Who has walked on is no longer at the address read before, whatever comes of the new one.
    const here = known && isElsewhere(position, known as Place) ? position : known;
    this.take(reading, { currentLocation: here });
    const describe = async () => {
      // Without its address a position is still evidence.
      const place = await this.describe(position).catch(() => here ?? position);
      this.take(reading, { currentLocation: place });
      return place;
    };
    return { isKnown: Boolean(here?.address), described: describe() };
  }

  private async describe(position: object) {
    const detail = await getLocationDetail(position);
    return { ...position, ...detail, address: detail?.formattedAddress };
  }

  /** A photo bears the moment in which it's taken, and the place where the phone is then: rather none than another. */
  async markPhoto() {
    quietly(this.getCurrentData());
    const { placing, readings: reading } = this;
    this.take(++this.readings, { currentDate: Date.now() });
    this.keep({ isPlacing: true });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const enough = new Promise<void>((resolve) => {
      timer = setTimeout(resolve, MAX_WAIT);
    });
    const placed = placing?.then(({ isKnown, described }) => (isKnown ? undefined : described));
    await Promise.race([placed?.catch(() => {}), enough]);
    clearTimeout(timer);
    if (this.placing !== placing) return;
    if ((this.readIn.currentLocation ?? 0) < reading) this.take(reading, { currentLocation: undefined });
    this.keep({ isPlacing: false });
  }

  /** What has been read stands in `currentData` alone, so that none of it outlasts its visit. */
  @action private choose(template: WatermarkTemplate | undefined) {
    this.chosen = template && withoutReadings(template);
    return this.chosen;
  }

  /** Of two readings the newer one counts, whichever ends last. */
  private take(reading: number, values: CurrentData) {
    const fresh = Object.entries(values).filter(([key]) => reading >= (this.readIn[key as CurrentKey] ?? 0));
    for (const [key] of fresh) this.readIn[key as CurrentKey] = reading;
    this.keep({ currentData: { ...this.currentData, ...Object.fromEntries(fresh) } });
  }

  /** As start screen the camera opens before the host has named the company. */
  private async storageKey() {
    return `${COMPANY_WATER_MARK_KEY}-${await this.root.getCompanyId()}`;
  }
}
