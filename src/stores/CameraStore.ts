import { action, computed, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { getCurrentLocation } from '~/native/NativeBridge';
import { getLocationDetail, getWeatherDetail } from '~/services/location';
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

type Place = Partial<Record<'latitude' | 'longitude', unknown>>;

/** By more than the hundred metres or so that a phone may err. */
const isElsewhere = (here: Place = {}, before: Place = {}) =>
  Math.abs(Number(here.latitude) - Number(before.latitude)) > 0.001 ||
  Math.abs(Number(here.longitude) - Number(before.longitude)) > 0.001;

/** The watermark of the camera: which one was chosen, and what it shows about here and now. */
export class CameraStore extends BaseStore {
  @observableRef accessor currentData: CurrentData = {};
  /** As it was chosen and filled in, without what has been read since. */
  @observableRef private accessor chosen: WatermarkTemplate | undefined;

  readonly currentKeys = currentKeys;

  private readings = 0;
  /** By kind, the reading that its value is of. */
  private readonly readIn: Partial<Record<CurrentKey, number>> = {};

  /** Empty until the camera has opened once. */
  @computed get watermarkData(): Partial<WatermarkTemplate> {
    return this.chosen ? withReadings(this.chosen, this.currentData) : {};
  }

  /** For the camera as it opens: the company's own watermark, with nothing in it that was read earlier. */
  async getLocWatermarkData() {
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
    this.choose(template);
    const reading = this.getCurrentData();
    const key = await this.storageKey();
    if (this.chosen === template) await setItem(key, plainCopy(withoutReadings(template)));
    await reading;
  }

  editWatermarkData(changes: Pick<WatermarkTemplate, 'data' | 'checkedList'>) {
    return this.setWatermarkData({ ...(this.watermarkData as WatermarkTemplate), ...changes });
  }

  /** For who has been away from the camera, perhaps to another place: nothing read before goes onto the next photo. */
  readAfresh() {
    for (const key of currentKeys) this.readIn[key] = this.readings + 1;
    this.keep({ currentData: {} });
    // A confirmed edit holds what was read before it.
    if (this.chosen) this.choose(withoutReadings(this.chosen));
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
      const position = await getCurrentLocation();
      // Who has walked on is no longer at the address read before, whatever comes of the new one.
      if (isElsewhere(position, this.currentData.currentLocation as Place))
        this.take(reading, { currentLocation: position });
      // Without its address a position is still evidence.
      const place = await this.describe(position).catch(() => this.currentData.currentLocation ?? position);
      this.take(reading, { currentLocation: place });
      await read('currentWeather', place);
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

  /** The position of the phone with its address. */
  async locate() {
    return this.describe(await getCurrentLocation());
  }

  private async describe(position: object) {
    const detail = await getLocationDetail(position);
    return { ...position, ...detail, address: detail?.formattedAddress };
  }

  /** A photo bears the moment in which it's taken. */
  markTime() {
    this.take(++this.readings, { currentDate: Date.now() });
  }

  @action private choose(template: WatermarkTemplate | undefined) {
    this.chosen = template;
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
