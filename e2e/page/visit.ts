import { CRASHED, RUBBISH } from '../rubbish';
import type { Button, Catalogue, CheckPage, Outcome, Visit } from '../types';
import { BENEATH, countRequests, endApp, isAsking, metro, own, startApp, WORKSPACES } from './app';
import { countOfKind, findButton, listButtons } from './buttons';
import { pass } from './clock';
import { complain, describe, takeComplaints } from './complaints';
import { beyond, inSight, tapInHurry } from './hurry';
import { openTwin } from './twins';

/** Long enough for the slow service to answer several requests, one after the other. */
const SLOW_ANSWERS = 10_000;

const samplesOf = (route: string) => [own.params().sampleParams[route]].flat();
const currentRoute = () => own.navigation().currentNavigator()?.getCurrentRoute();

function look({ mayWait = false } = {}) {
  // What the sample host says is no part of the module.
  document.querySelector('#host')?.replaceChildren();
  // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
  const text = document.body.innerText.trim();
  if (text.startsWith(CRASHED)) complain('页面崩溃');
  if (!text && !(mayWait && document.querySelector('[role=progressbar]'))) complain('页面空白');
  const inputs = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
  for (const line of [...text.split('\n'), ...inputs.flatMap(({ value, placeholder }) => [value, placeholder])]) {
    if (RUBBISH.test(line)) complain(`页面上写着：${line.slice(0, 80)}`);
  }
}

async function open({ sample: { route, index }, fault, taps }: Visit) {
  const params = samplesOf(route)[index];
  const service: Record<string, string> = fault ? { service: fault } : {};
  if (taps && !WORKSPACES.includes(route)) {
    startApp({ path: BENEATH, ...service });
    await pass(0);
    own.navigation().openRoute(route, params);
  } else startApp({ path: route, ...(params && { params: JSON.stringify(params) }), ...service });
  await pass(1000);
  look({ mayWait: fault === 'slow' });
  if (fault !== 'slow') return;
  await pass(SLOW_ANSWERS);
  look();
}

type LastTap = Pick<Outcome, 'lastTap' | 'isWaiting' | 'takesOneOut'>;

async function tap(button: Button): Promise<LastTap> {
  const element = findButton(button);
  if (!element) return { lastTap: 'lost' };
  const state = () => countRequests() + document.body.innerHTML;
  const before = state();
  const sight = inSight();
  const count = countOfKind(button);
  const opensMore = () => beyond(inSight(), sight).length > 0;
  let hasChanged = false;
  element.click();
  await pass(10);
  const hasOpened = opensMore();
  const isAwaited = isAsking();
  const takesOneOut = !hasOpened && count > 1 && countOfKind(button) === count - 1;
  // Once while a toast would show, and once when it has gone.
  for (const span of [590, 2400]) {
    await pass(span);
    hasChanged ||= state() !== before;
    look();
  }
  return { lastTap: hasChanged ? 'changed' : 'idle', isWaiting: !hasOpened && (isAwaited || opensMore()), takesOneOut };
}

async function walk(visit: Visit) {
  await open(visit);
  if (visit.hasTwin) await openTwin(visit.sample.route, samplesOf(visit.sample.route)[visit.sample.index]);
  if (!visit.taps || visit.hasTwin) return {};
  const first = currentRoute();
  const taps = [...visit.taps];
  const hurried = visit.hurry && taps.pop();
  let outcome: LastTap = {};
  for (const button of taps) if (outcome.lastTap !== 'lost') outcome = await tap(button);
  if (visit.hurry && hurried) {
    await tapInHurry(visit.hurry, hurried);
    look();
    return {};
  }
  return {
    ...outcome,
    ledTo: currentRoute()?.key === first?.key ? undefined : currentRoute()?.name,
    buttons: visit.listsButtons ? listButtons() : [],
  };
}

async function visit(asked: Visit): Promise<Outcome> {
  await endApp();
  takeComplaints();
  const outcome = await walk(asked).catch((error) => complain(`异常：${describe(error)}`));
  await endApp();
  return { ...outcome, complaints: takeComplaints() };
}

function catalogue(): Catalogue {
  const features = new Map<string, string>();
  for (const [id, { verboseName }] of metro.__r.getModules()) {
    const [, feature] = /^src\/screens\/(.+)\/routes\.tsx?$/.exec(verboseName) ?? [];
    if (!feature) continue;
    for (const table of Object.values(metro.__r(id))) {
      for (const route in table) if (table[route]?.screen) features.set(route, feature);
    }
  }
  const names = new Set([...features.keys(), ...Object.keys(own.gallery().galleryRoutes), ...WORKSPACES]);
  const routes = [...names].map((route) => ({ route, feature: features.get(route) }));
  const hasSample = ({ route }: { route: string }) => Object.hasOwn(own.params().sampleParams, route);
  return {
    withoutSample: routes.filter((one) => !hasSample(one)),
    samples: routes
      .filter(hasSample)
      .flatMap((one) =>
        samplesOf(one.route).map((params, index) => ({ ...one, index, params: JSON.stringify(params) ?? '' })),
      ),
  };
}

Object.assign(globalThis, { catalogue, visit } satisfies CheckPage);
