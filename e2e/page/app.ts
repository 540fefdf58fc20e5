import { AppRegistry, Linking } from 'react-native-web';
import orientation from '../../preview/web/orientationDirector';
import type { MetroGlobals } from '../modules';
import { rewind, waitFor } from './clock';
import { complain } from './complaints';

/** Our own modules as they are in this check. An import would hold on to those of the first. */
export const own = {
  gallery: (): typeof import('../../preview/gallery/routes') => require('../../preview/gallery/routes'),
  host: (): typeof import('../../preview/host') => require('../../preview/host'),
  navigation: (): typeof import('~/navigation/navigate') => require('~/navigation/navigate'),
  params: (): typeof import('../../preview/params') => require('../../preview/params'),
  service: (): typeof import('../../preview/service') => require('../../preview/service'),
  settings: (): typeof import('~/settings') => require('~/settings'),
};

/** Libraries, the checks themselves, and what changes the browser once and for all. */
const KEPT = /^(node_modules\/|e2e\/|preview\/web\/(nativeDriver|orientationDirector)\.)/;
const NETWORK_DELAY = 20;

/** An empty screen to open others over, so that there is one to go back to. */
export const BENEATH = 'Beneath';

export const metro = globalThis as unknown as MetroGlobals;
const realFetch = fetch;
let root: { unmount(): void } | undefined;
let listening = new AbortController();
let sent = 0;

/** How often the module has turned to the service, the host or another app. */
export const countRequests = () => sent + own.host().phone.asked.length;

const { runApplication } = AppRegistry;
AppRegistry.runApplication = (...args) => {
  root = runApplication.apply(AppRegistry, args) as unknown as typeof root;
};

// These would take the page away.
Linking.openURL = async () => void sent++;
HTMLAnchorElement.prototype.click = () => void sent++;

const listen = window.addEventListener.bind(window);
window.addEventListener = (type: string, listener: EventListenerOrEventListenerObject, options?: object | boolean) =>
  listen(type, listener, type === 'unhandledrejection' ? { signal: listening.signal } : options);

/** An answer whose body is at hand: reading one takes real time. */
async function readWhole(response: Response) {
  const blob = await waitFor(response.blob());
  const text = await waitFor(blob.text());
  return Object.assign(response, {
    blob: async () => blob,
    text: async () => text,
    json: async () => JSON.parse(text),
  });
}

/** The sample service runs in the page, so each check has fresh records. */
async function fetchInPage(input: RequestInfo | URL, { method = 'GET', body, headers }: RequestInit = {}) {
  const url = new URL(String(input), location.origin);
  if (!url.pathname.startsWith('/api/')) return readWhole(await waitFor(realFetch(url)));
  sent++;
  await new Promise((resolve) => setTimeout(resolve, NETWORK_DELAY));
  const request = Object.assign(new Request(url, { method, headers }), { text: async () => String(body ?? '') });
  const response = await own.service().serve(request);
  if (response.status === 404) complain(`示例服务没有这个接口：${method} ${url.pathname.slice('/api'.length)}`);
  return readWhole(response);
}

/** Starts the preview as a page load at that address would. */
export function startApp(query: Record<string, string>) {
  history.replaceState(null, '', `?${new URLSearchParams(query)}`);
  globalThis.fetch = fetchInPage as typeof fetch;
  own.settings().settings.animations = false;
  Object.assign(own.gallery().galleryRoutes, { [BENEATH]: { screen: () => null, options: { title: '上一页' } } });
  require('../../preview/web');
}

/** Leaves nothing of the module behind: our own modules will run anew, on empty storage. */
export async function endApp() {
  globalThis.fetch = () => new Promise(() => {});
  root?.unmount();
  root = undefined;
  orientation.resetSupportedInterfaceOrientations();
  await rewind();
  listening.abort();
  listening = new AbortController();
  localStorage.clear();
  const modules = metro.__r.getModules();
  for (const [id, { isInitialized, hasError, factory, dependencyMap, verboseName }] of [...modules]) {
    if (!(isInitialized || hasError) || KEPT.test(verboseName)) continue;
    modules.delete(id);
    metro.__d(factory, id, dependencyMap, verboseName);
  }
}
