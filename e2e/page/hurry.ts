import type { Button, Hurry } from '../types';
import { ABOVE, BENEATH, own, requests, slowDown } from './app';
import { countOfKind, findButton } from './buttons';
import { pass } from './clock';
import { complain } from './complaints';

/** Long enough for the slow network to bring several answers, one after the other. */
const ANSWERS = 10_000;
const BETWEEN_TAPS = 150;
const MOST_STEPS_BACK = 6;

/** The last word of an endpoint that changes something. */
const WRITES =
  /\/(add|anew|appoint|batch|cancel|close|comment|commit|complete|confirm|create|delete|dismiss|edit|invalid|move|operat|publish|receive|register|remark|remove|save|set\b|share|start|submit|synch|transf|update|urge)[\w-]*(\/v\d+)?$/i;
/** What takes the person out of the module. */
const LEADS_OUT = /^(exit|navigate|openURL|perform|share)/;

const dialogs = () => [...document.querySelectorAll<HTMLElement>('[aria-modal=true]')];

function screens() {
  const root = own.navigation().currentNavigator()?.getRootState();
  return root?.routes.flatMap((route) => (route.state?.routes ?? [route]).map(({ name }) => name)) ?? [];
}

/** What else has been opened: dialogs, and pages of the host. */
const extras = () => [
  ...dialogs().map(({ textContent }) => `“${textContent.replace(/\s+/g, ' ').slice(0, 30)}”`),
  ...own
    .host()
    .phone.asked.map(({ method }) => method)
    .filter((method) => LEADS_OUT.test(method)),
];

export const inSight = () => [...screens(), ...extras()];

/** Those of `all` that aren't among `known`, each counted as often as it is there. */
export function beyond(all: readonly string[], known: readonly string[]) {
  const rest = [...known];
  return all.filter((one) => {
    const at = rest.indexOf(one);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

const twins = (all: readonly string[]) => beyond(all, [...new Set(all)]);

/** Presses Android's back key until only the screen beneath is there. Some dialogs don't let go, and workspaces are never left. */
async function leave() {
  const { feedback } = own.feedback();
  for (let step = 0; step < MOST_STEPS_BACK && screens().length + dialogs().length > 1; step++) {
    const question = feedback.questions.at(-1);
    if (question) feedback.settle(question, true);
    else if (dialogs().length) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else own.navigation().currentNavigator()?.goBack();
    await pass(10);
  }
  return screens().join() === BENEATH && !dialogs().length;
}

/** Each answers what went wrong. */
const ways: Record<Hurry, (element: HTMLElement, button: Button) => Promise<string[]>> = {
  async leaves(element) {
    element.click();
    await pass(100);
    if (!(await leave())) return [];
    const left = inSight();
    await pass(ANSWERS);
    // Whoever closes what lies beneath as well leaves the module: the host is asked for "exit".
    return beyond(inSight(), left).map((name) => `离开后又打开 ${name}`);
  },

  async tapsAgain(element, button) {
    const before = inSight();
    const counts = [countOfKind(button)];
    element.scrollIntoView({ block: 'center', behavior: 'instant' });
    const { x, y, width, height } = element.getBoundingClientRect();
    element.click();
    await pass(BETWEEN_TAPS);
    counts.push(countOfKind(button));
    // The finger hits what has moved to that place. A screen that slides in isn't there yet.
    const hasOpened = beyond(inSight(), before).length > 0;
    const hit = hasOpened ? element : document.elementFromPoint(x + width / 2, y + height / 2);
    // A dialog takes the second tap.
    if (!beyond(extras(), before).length) hit?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    await pass(ANSWERS);
    counts.push(countOfKind(button));

    const opened = beyond(inSight(), before);
    // On another page there are others of that kind.
    const hasTakenTwo = !opened.length && counts[0] - counts[1] === 1 && counts[1] - counts[2] === 1;
    const writes = requests.filter(({ endpoint }) => WRITES.test(endpoint)).map((one) => `${one.endpoint} ${one.body}`);
    return [
      ...twins(writes).map((one) => `发了两次 ${one.split(' ', 2).join(' ')}`),
      ...twins(opened).map((name) => `打开了两次 ${name}`),
      ...(hasTakenTwo ? ['双击去掉了两项'] : []),
    ];
  },

  async goesOn(element) {
    element.click();
    await pass(100);
    own.navigation().openRoute(ABOVE);
    // By then the dialogs beneath have stepped aside.
    await pass(100);
    const before = extras();
    await pass(ANSWERS);
    const later = beyond(extras(), before);
    const top = String(screens().at(-1));
    if (!screens().includes(ABOVE)) return ['关掉了上面的页面'];
    return [...(top === ABOVE ? [] : [top]), ...later].map((name) => `在别的页面上打开 ${name}`);
  },
};

/** Taps on a slow network, as somebody does who doesn't wait for the answer. */
export async function tapInHurry(hurry: Hurry, button: Button) {
  const element = findButton(button);
  const page = screens().at(-1);
  if (!element) return;
  slowDown();
  // With the page's name, since each has to be mended.
  for (const fault of await ways[hurry](element, button)) complain(`${page}：${fault}`);
}
