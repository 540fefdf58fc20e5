import { parseLink, parseRecord, uriPrefix } from '~/utils/links';
// By far the largest module: asked for first, so that a first build doesn't end up waiting for it.
import 'react-dom/client';
import { AppRegistry } from 'react-native-web';
import { start } from '~/app/start';
import { currentNavigator, openRoute } from '~/navigation/navigate';
import { isExpected } from '~/utils/ApiClient';
import { galleryRoutes } from '../gallery/routes';
import { phone } from '../host';
import { fileStore, storeName } from '../service/data/files';
import './nativeDriver';
import { findRoute, getInitRoute } from '~/navigation/lookup';
import { workspaces } from '~/navigation/navigator/workspaces';
import { showNotch } from './notch';

const query = new URLSearchParams(location.search);
const path = query.get('path') ?? 'PersonalProject';

phone.os = query.get('platform') === 'ios' ? 'ios' : 'android';
phone.isCompany = path === 'MainTab' || query.get('identity') === 'COMPANY';

let hiding: ReturnType<typeof setTimeout>;
phone.show = (text) => {
  const box = document.querySelector('#host') as HTMLElement;
  box.textContent = `宿主应用：${text}`;
  box.classList.add('shown');
  clearTimeout(hiding);
  hiding = setTimeout(() => box.classList.remove('shown'), 4000);
};

if (phone.os === 'ios') showNotch();

const fault = query.get('service');
if (fault) {
  const send = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    send(input, { ...init, headers: { ...(init?.headers as Record<string, string>), 'x-service': fault } });
}

window.addEventListener('unhandledrejection', (event) => {
  if (isExpected(event.reason)) event.preventDefault();
});

/** Those of a sample come with its functions. */
async function readParams() {
  const json = query.get('params');
  if (!json) return {};
  const { sampleLike } = await import('../params');
  return { ...sampleLike(path, json), ...parseRecord<object>(json.replaceAll(storeName, fileStore)) };
}

/** No host starts at a search screen: it rises over the first one. */
function openSearch(params: object) {
  if (currentNavigator()) openRoute(path, params);
  else setTimeout(() => openSearch(params), 50);
}

start(galleryRoutes);
readParams().then((params) => {
  AppRegistry.runApplication('appRn', {
    rootTag: document.querySelector('#root'),
    initialProps: { path, params, initParams: query.get('initParams') ?? undefined },
  });
  return knowRoutes(params);
});

/** As in the module, their code waits for the first frame. */
async function knowRoutes(params: object) {
  const { modalRoutes, routeTable } = await import('~/navigation/navigator/routeTable');
  const routes = { ...galleryRoutes, ...routeTable };
  phone.open = (link) => {
    const { path, query } = parseLink(link.replace(uriPrefix, ''));
    const route = findRoute(routes, path);
    if (route) openRoute(route, query);
    return Boolean(route);
  };
  if (Object.hasOwn(modalRoutes, path)) openSearch(params);
  else if (!getInitRoute({ ...routes, ...workspaces }, path))
    phone.show(`没有名为“${path}”的页面，请检查地址里的 path`);
}
