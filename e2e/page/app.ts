import { AppRegistry, Linking } from 'react-native-web';
import orientation from '../../preview/web/orientationDirector';
import type { MetroGlobals } from '../modules';
import { pass, rewind, waitFor } from './clock';
import { complain } from './complaints';
import { hasMark, marked, unmarked } from './marks';

/** Our own modules as they are in this check. An import would hold on to those of the first. */
export const own = {
  gallery: (): typeof import('../../preview/gallery/routes') => require('../../preview/gallery/routes'),
  feedback: (): typeof import('~/utils/feedback') => require('~/utils/feedback'),
  host: (): typeof import('../../preview/host') => require('../../preview/host'),
  navigation: (): typeof import('~/navigation/navigate') => require('~/navigation/navigate'),
  params: (): typeof import('../../preview/params') => require('../../preview/params'),
  service: (): typeof import('../../preview/service') => require('../../preview/service'),
  settings: (): typeof import('~/settings') => require('~/settings'),
};

/** Libraries, the checks themselves, and what changes the browser once and for all. */
const KEPT = /^(node_modules\/|e2e\/|preview\/web\/(nativeDriver|orientationDirector)\.)/;
const NETWORK_DELAY = 20;
const SLOW_NETWORK_DELAY = 2000;

/** An empty screen to open others over, so that there is one to go back to. */
export const BENEATH = 'Beneath';
/** Another one, which a link opens above them. */
export const ABOVE = 'Above';
export const WORKSPACES = ['MainTab', 'PersonalProject'];
const PROJECT = { projectId: 'p1', projectName: '滨江花园三期' };

export const metro = globalThis as unknown as MetroGlobals;
const realFetch = fetch;
/** What is shown, the lowest first. */
const roots: { unmount(): void }[] = [];
let listening = new AbortController();
let sent = 0;
let delay = NETWORK_DELAY;
let unanswered = 0;

/** What has been sent since the network became slow. */
export const requests: { endpoint: string; body: string }[] = [];
export function slowDown() {
  delay = SLOW_NETWORK_DELAY;
  requests.length = 0;
}
export const isAsking = () => unanswered > 0;
let markedRequests: string[] = [];

/** How often the module has turned to the service, the host or another app. */
export const countRequests = () => sent + own.host().phone.asked.length;

/** Where questions about marked records have gone since the last time. */
export function takeMarkedRequests() {
  const taken = markedRequests;
  markedRequests = [];
  return taken;
}

const { runApplication } = AppRegistry;
AppRegistry.runApplication = (...args) => {
  roots.push(runApplication.apply(AppRegistry, args) as unknown as (typeof roots)[number]);
};

// These would take the page away.
Linking.openURL = async (url: string) => void own.host().phone.asked.push({ method: 'openURL', args: [url] });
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
  const text = String(body ?? '');
  requests.push({ endpoint: `${method} ${url.pathname.slice('/api'.length)}`, body: url.search + text });
  unanswered++;
  await new Promise((resolve) => setTimeout(resolve, delay));
  unanswered--;
  const isMarked = hasMark(url.href + text);
  if (isMarked) markedRequests.push(url.pathname);
  const request = Object.assign(new Request(unmarked(url.href), { method, headers }), {
    text: async () => unmarked(text),
  });
  const response = await own.service().serve(request);
  if (response.status === 404) complain(`示例服务没有这个接口：${method} ${url.pathname.slice('/api'.length)}`);
  return readWhole(isMarked ? Response.json(marked(await response.json())) : response);
}

/** Starts the preview as a page load at that address would. */
export function startApp(query: Record<string, string>) {
  history.replaceState(null, '', `?${new URLSearchParams(query)}`);
  globalThis.fetch = fetchInPage as typeof fetch;
  own.settings().settings.animations = false;
  delay = NETWORK_DELAY;
  unanswered = 0;
  Object.assign(own.gallery().galleryRoutes, {
    [BENEATH]: { screen: () => null, options: { title: '上一页' } },
    [ABOVE]: { screen: () => null, options: { title: '另一页' } },
  });
  require('../../preview/web');
}

/** Shows the module once more, above what is open, as the host would for another project. The answer closes it. */
export async function showAbove(route: string, params?: object) {
  const rootTag = document.body.appendChild(document.createElement('div'));
  rootTag.className = 'above';
  rootTag.style.cssText = 'position: fixed; inset: 0; display: flex';
  const tellHost = ({ projectId: id, projectName: name }: typeof PROJECT) =>
    own.host().hostModules.StorageModule.setProjectInfo({ id, name });
  const initParams = marked(PROJECT);
  tellHost(initParams);
  const isWorkspace = WORKSPACES.includes(route);
  AppRegistry.runApplication('appRn', { rootTag, initialProps: { path: isWorkspace ? route : BENEATH, initParams } });
  await pass(0);
  if (!isWorkspace) own.navigation().openRoute(route, marked(params));
  return () => {
    tellHost(PROJECT);
    roots.pop()?.unmount();
    rootTag.remove();
  };
}

/** Leaves nothing of the module behind: our own modules will run anew, on empty storage. */
export async function endApp() {
  globalThis.fetch = () => new Promise(() => {});
  while (roots.length) roots.pop()?.unmount();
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
