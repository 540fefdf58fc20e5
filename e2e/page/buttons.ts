import type { Button } from '../types';

/** As much of React's record of a drawn component as tells one kind of button from another. */
interface Fiber {
  type?: { displayName?: string; name?: string; render?: { name?: string }; type?: { name?: string } };
  memoizedProps?: { onPress?: unknown; cellKey?: unknown; item?: unknown };
  return?: Fiber;
  _debugOwner?: Fiber;
}

/** The days of a calendar are all alike; the entries of a menu are not. */
const MOST_OF_A_KIND = 40;
const ROW = '（一行）';

function reactsOwn<Value>(element: Element, prefix: string) {
  const key = Object.keys(element).find((name) => name.startsWith(prefix));
  return key ? (Reflect.get(element, key) as Value) : undefined;
}

function isTappable(element: HTMLElement) {
  const props = reactsOwn<{ onClick?: unknown; onChange?: unknown }>(element, '__reactProps');
  const listens = element instanceof HTMLInputElement ? element.type === 'checkbox' && props?.onChange : props?.onClick;
  if (!listens || element instanceof HTMLTextAreaElement) return false;
  return !element.closest('[aria-hidden=true], [aria-disabled=true], :disabled') && element.checkVisibility();
}

/** Whether a finger gets at it, once it is scrolled to. */
function isInReach(element: Element) {
  const isHit = () => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return [0.5, 0.1, 0.9].some((part) =>
      element.contains(document.elementFromPoint(x + width * part, y + height * part)),
    );
  };
  if (isHit()) return true;
  const positions = [];
  for (let box = element.parentElement; box; box = box.parentElement) {
    positions.push({ box, left: box.scrollLeft, top: box.scrollTop });
  }
  element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  const result = isHit();
  for (const { box, left, top } of positions) {
    if (box.scrollLeft !== left || box.scrollTop !== top) box.scrollTo({ left, top, behavior: 'instant' });
  }
  return result;
}

function chain(first: Fiber | undefined, link: 'return' | '_debugOwner') {
  const fibers = [];
  for (let fiber = first; fiber; fiber = fiber[link]) fibers.push(fiber);
  return fibers;
}

/** Buttons are of one kind when the same components draw them and the same code answers them. */
function identify(element: HTMLElement) {
  const fiber = reactsOwn<Fiber>(element, '__reactFiber');
  const around = chain(fiber, 'return').map(({ memoizedProps }) => memoizedProps);
  const owners = chain(fiber?._debugOwner, '_debugOwner')
    .slice(0, 6)
    .map(({ type }) => type?.displayName ?? type?.name ?? (type?.render ?? type?.type)?.name);
  const onPress = around.slice(0, 8).find((props) => props?.onPress)?.onPress;
  const text =
    element.ariaLabel ?? document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode()?.nodeValue ?? '';
  return {
    element,
    label: text.replace(/\d+/g, '#').slice(0, 16),
    kind: `${owners.join('<')} ${String(onPress).length}`,
    isInList: around.some((props) => props?.cellKey !== undefined && props.item !== undefined),
  };
}

function candidates() {
  const layer = [...document.querySelectorAll('[aria-modal=true]')].at(-1) ?? document.body;
  const all = [...layer.querySelectorAll<HTMLElement>('*')].filter(isTappable).map(identify);
  // In a list a text that repeats names a button; one that doesn't is the row's own.
  const isAlone = ({ kind, label }: Button) =>
    all.filter((one) => one.kind === kind && one.label === label).length === 1;
  return all.map((button) => (button.isInList && isAlone(button) ? { ...button, label: ROW } : button));
}

export const findButton = ({ kind, label }: Button) =>
  candidates().find((one) => one.kind === kind && one.label === label && isInReach(one.element))?.element;

/** How many there are of that kind, whatever they say. */
export const countOfKind = ({ kind }: Button) => candidates().filter((one) => one.kind === kind).length;

/** Every distinct thing that can be tapped now. */
export function listButtons() {
  const found: Button[] = [];
  for (const { element, kind, label } of candidates()) {
    const ofKind = found.filter((other) => other.kind === kind);
    if (ofKind.length >= MOST_OF_A_KIND || ofKind.some((other) => other.label === label)) continue;
    if (isInReach(element)) found.push({ kind, label });
  }
  return found;
}
