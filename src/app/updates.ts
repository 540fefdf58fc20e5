import { HotUpdater } from '@hot-updater/react-native';
// biome-ignore lint/style/noRestrictedImports: asked only for what is being typed
import { AppState, TextInput } from 'react-native';
import { overlays } from '~/components/dialogs/overlays';
import { isHostBusy } from '~/native/host';
import { isAtWorkspace, openShowings } from '~/navigation/navigate';
import { settings } from '~/settings';
import { traffic } from '~/utils/traffic';

let started = false;
let downloaded = false;

/** Looks for new code whenever the app comes back, and starts what was downloaded when it comes back at rest. */
export function startUpdates() {
  if (started || !settings.updateUrl) return;
  started = true;
  HotUpdater.init({ baseURL: settings.updateUrl });
  // Otherwise Android ends the whole host application to start it anew.
  HotUpdater.setReloadBehavior('reload');
  AppState.addEventListener('change', (state) => {
    if (state === 'active') update().catch(() => {});
  });
}

/** New code starts from nothing, and the app also comes back from a camera opened in the middle of a form. */
const isAtRest = () =>
  isAtWorkspace() &&
  !isHostBusy() &&
  !traffic.isRunning() &&
  !TextInput.State.currentlyFocusedInput() &&
  overlays.hosts.length <= openShowings();

const isSigned = (hash?: string | null) => Boolean(hash?.startsWith('sig:'));

async function update() {
  if (downloaded) {
    if (isAtRest()) await HotUpdater.reload();
    return;
  }
  const found = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion' });
  if (!found) return;
  const isShippedCode = found.status === 'ROLLBACK' && found.fileUrl === null;
  // The host checks signatures with its own key; one that has lost it would take what comes without. A manifest is a
  // second way to the same files.
  const isSafe = isSigned(found.fileHash) && (!found.manifestUrl || isSigned(found.manifestFileHash));
  if (isShippedCode || isSafe) downloaded = await found.updateBundle();
}
