import { own, showAbove, takeMarkedRequests } from './app';
import { findButton, listButtons } from './buttons';
import { pass } from './clock';
import { complain } from './complaints';
import { hasMark } from './marks';

const FIELDS = 'input:not([type=checkbox]), textarea';
const CHOICES = '[role=checkbox], [role=radio], [role=switch], [role=tab]';
const MOST_TAPS = 15;

const currentKey = () => own.navigation().currentNavigator()?.getCurrentRoute()?.key;

const visible = <Kind extends HTMLElement>(selector: string, within: ParentNode = document) =>
  [...within.querySelectorAll<Kind>(selector)].filter((element) => element.checkVisibility());

/** Types into the fields of the topmost showing, and ticks its first box. A search would take the rows away. */
async function touch(text: string) {
  const showing = [...document.querySelectorAll('#root, .above')].at(-1);
  for (const field of visible<HTMLInputElement>(FIELDS, showing)) {
    if (field.readOnly || field.disabled || field.enterKeyHint === 'search') continue;
    // React hears of a change only when the element's own setter has made it.
    Reflect.set(Object.getPrototypeOf(field), 'value', text, field);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
  await pass(100);
  visible('[role=checkbox]', showing)[0]?.click();
  await pass(3000);
}

/** The lines on the screen but for their times of day, what its fields hold, and what is chosen. */
function readScreen() {
  // What the sample host says is no part of the module.
  document.querySelector('#host')?.replaceChildren();
  // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
  const lines = document.body.innerText.split('\n').map((line) => line.replace(/\d+:\d\d(:\d\d)?/g, '').trim());
  const values = visible<HTMLInputElement>(FIELDS).map(({ value }, at) => value && `第${at + 1}栏=${value}`);
  const choices = visible(CHOICES).map((one, at) => `第${at + 1}项=${one.ariaChecked ?? one.ariaSelected}`);
  return [...lines, ...values, ...choices].filter(Boolean);
}

const inShort = (lines: readonly string[]) => lines.slice(0, 4).join('｜').slice(0, 200);

/** Opens a screen again, above itself and for another project, and complains of what that leaves behind. */
export async function openTwin(route: string, params?: object) {
  await touch('5');
  const before = readScreen();
  const close = await showAbove(route, params);
  await pass(1000);
  await touch('7');
  close();
  await pass(3000);
  const after = readScreen();
  const foreign = after.filter(hasMark);
  const lost = before.filter((line) => !after.includes(line));
  if (foreign.length) complain(`写着上面一页的：${inShort(foreign)}`);
  else if (lost.length) complain(`上面一页关掉后不见了：${inShort(lost)}`);
  else await tapAll();
}

/** Taps one button of each kind and comes back from wherever it leads, until something of the upper screen shows. */
async function tapAll() {
  // The upper screen may have saved a draft as it closed.
  takeMarkedRequests();
  const key = currentKey();
  const buttons = new Map(listButtons().map((button) => [button.kind, button]));
  for (const button of [...buttons.values()].filter(({ label }) => label !== '返回').slice(0, MOST_TAPS)) {
    findButton(button)?.click();
    await pass(1000);
    const foreign = [...readScreen().filter(hasMark), ...takeMarkedRequests()];
    if (foreign.length) return complain(`点“${button.label}”后出现上面一页的：${inShort(foreign)}`);
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    const navigator = own.navigation().currentNavigator();
    for (let steps = 0; steps < 3 && currentKey() !== key && navigator?.canGoBack(); steps++) navigator.goBack();
    await pass(500);
    if (currentKey() !== key) return;
  }
}
