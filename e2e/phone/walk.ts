/** Joins a release in Hermes: the sample host and service behind it, and the way through all of its routes. */
import { AppRegistry, Platform } from 'react-native';
import { openRoute } from '~/navigation/navigate';
import { modalRoutes } from '~/navigation/navigator/modalRoutes';
import { routeTable } from '~/navigation/navigator/routeTable';
import { settings } from '~/settings';
import { isExpected } from '~/utils/ApiClient';
import { galleryRoutes } from '../../preview/gallery/routes';
import { hostModules, phone } from '../../preview/host';
import { sampleParams } from '../../preview/params';
import { serve } from '../../preview/service';
import { allViews, inspect, propsOf } from './inspect';
import type { Rig, Share } from './types';

const engine = globalThis as unknown as {
  rig: Rig;
  share: Share;
  print(line: string): void;
  RN$stopSurface(rootTag: number): void;
  HermesInternal: { enablePromiseRejectionTracker(options: object): void };
};
const { rig, share } = engine;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

function connect() {
  phone.os = Platform.OS as typeof phone.os;
  Object.assign(rig.host, hostModules);
  // Asking for it makes React Native supply Response as well.
  Reflect.get(globalThis, 'fetch');
  globalThis.fetch = (async (address: string, { method, body }: RequestInit) => {
    const url = address.replace(settings.serviceUrl, 'https://service.example');
    const request = { url, method, headers: new Map(), text: async () => body };
    return serve(request as unknown as Request).catch((error) => {
      rig.complain(error);
      throw error;
    });
  }) as typeof fetch;
  engine.HermesInternal.enablePromiseRejectionTracker({
    allRejections: true,
    onUnhandled: (_id: number, error: unknown) => isExpected(error) || rig.complain(error),
  });
}

/** Gives views a size as they appear, since lists and tables draw nothing without one. */
async function settle(rootTag: number) {
  const laidOut = new Set<number>();
  for (let round = 0; round < 3; round++) {
    await wait(400);
    for (const view of allViews(rig.roots[rootTag])) {
      const onLayout = propsOf(view)?.onLayout;
      if (!onLayout || laidOut.has(view.tag)) continue;
      laidOut.add(view.tag);
      const { width, height, flex } = view.props;
      const usualHeight = flex || view.name.includes('Scroll') ? 700 : 48;
      const layout = { x: 0, y: 0, width: width > 0 ? width : 390, height: height > 0 ? height : usualHeight };
      onLayout({ nativeEvent: { layout }, persist() {} });
    }
  }
  // Long enough for a rejection to count as unhandled.
  await wait(2500);
}

async function open(rootTag: number, path: string, params?: object) {
  const isSearch = Object.hasOwn(modalRoutes, path);
  phone.isCompany = path === 'MainTab';
  const initialProps = isSearch ? { path: 'PersonalProject' } : { path, params };
  AppRegistry.runApplication('appRn', { rootTag, fabric: true, initialProps });
  if (isSearch) {
    await wait(400);
    openRoute(path, params);
  }
  await settle(rootTag);
  inspect(rig.roots[rootTag]).forEach(rig.complain);
  engine.RN$stopSurface(rootTag);
  await wait(100);
  delete rig.roots[rootTag];
}

async function main() {
  // The gallery shows pieces of the kit that no sample does.
  Object.assign(routeTable, galleryRoutes);
  const samples = Object.entries(sampleParams)
    .filter(([route]) => !share.routes.length || share.routes.includes(route))
    .flatMap(([route, ways]) => [ways].flat().map((params) => ({ route, params })))
    .filter((_, at) => at % share.parts === share.part);
  for (const [at, { route, params }] of samples.entries()) {
    // React Native keeps the tags that end in 1 for roots.
    await open(at * 10 + 11, route, params).catch(rig.complain);
    const name = `${route} ${JSON.stringify(params)?.slice(0, 60) ?? ''}`;
    engine.print(JSON.stringify({ name, complaints: [...new Set(rig.complaints.splice(0))] }));
  }
  engine.print('done');
}

connect();
rig.begin = () => {
  main()
    .catch((error) => engine.print(error.stack))
    .finally(() => {
      rig.isDone = true;
    });
  rig.run();
};
