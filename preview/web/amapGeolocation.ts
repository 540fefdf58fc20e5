import { position } from '../service/data/places';

export const init = async () => {};

export const Geolocation = {
  getCurrentPosition: (found: (position: unknown) => void) => found({ coords: position, location: position }),
};
