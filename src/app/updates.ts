import { HotUpdater } from '@hot-updater/react-native';
import { AppState } from 'react-native';
import { overlays } from '~/components/dialogs/overlays';
import { isHostBusy } from '~/native/host';
import { isAtWorkspace, openShowings } from '~/navigation/navigate';
import { settings } from '~/settings';

let started = false;
let downloaded = false;

/** Looks for new code whenever the app comes back, and starts what was downloaded when it comes back at rest. */
export function startUpdates() {
  if (started || !settings.updateUrl) return;
  started = true;
  HotUpdater.init({ baseURL: settings.updateUrl });
  AppState.addEventListener('change', (state) => {
    if (state === 'active') update().catch(() => {});
  });
}

/** New code starts from nothing, and the app also comes back from a camera opened in the middle of a form. */
const isAtRest = () => isAtWorkspace() && !isHostBusy() && overlays.hosts.length <= openShowings();

async function update() {
  if (downloaded) {
    if (isAtRest()) await HotUpdater.reload();
    return;
  }
  const found = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion' });
  if (!found) return;
  const isShippedCode = found.status === 'ROLLBACK' && found.fileUrl === null;
  // The host checks the signature with its own key; a package without one is never installed.
  if (isShippedCode || found.fileHash?.startsWith('sig:')) downloaded = await found.updateBundle();
}
