import { takeShot } from '../host/media';

/** The camera takes a sample picture at once. */
export const launchCamera = async () => ({ assets: [{ uri: takeShot().uri }] });
