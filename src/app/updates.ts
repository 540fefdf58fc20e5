import { HotUpdater } from '@hot-updater/react-native';
import { AppState } from 'react-native';
import { settings } from '../settings';

let started = false;
let downloaded = false;

/** Looks for new code whenever the app comes back, and starts what was downloaded when it comes back again. */
export function startUpdates() {
  if (started || !settings.updateUrl) return;
  started = true;
  HotUpdater.init({ baseURL: settings.updateUrl });
  AppState.addEventListener('change', (state) => {
    if (state === 'active') update().catch(() => {});
  });
}

async function update() {
  if (downloaded) return HotUpdater.reload();
  const found = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion' });
  // The host checks the signature with its own key; a package without one is never installed.
  if (found?.fileHash?.startsWith('sig:')) downloaded = await found.updateBundle();
}
