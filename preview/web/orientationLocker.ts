import { Dimensions } from 'react-native';

/** The phone's orientation. The page turns on its side, as on a phone held upright. */
type Listener = (orientation: string) => void;

const isPage = typeof document !== 'undefined';
const listeners = new Set<Listener>();
let orientation = 'PORTRAIT';

function turn(next: string) {
  if (next === orientation) return;
  orientation = next;
  if (isPage) turnPage(next !== 'PORTRAIT');
  else turnWindow();
  for (const listener of listeners) listener(next);
}

/** In tests, where there is nothing to see. */
function turnWindow() {
  const { width, height, ...rest } = Dimensions.get('window');
  const window = { ...rest, width: height, height: width };
  Dimensions.set({ window, screen: window });
}

function turnPage(isLandscape: boolean) {
  const frame = window.frameElement as HTMLElement | null;
  if (frame) {
    // On a wide window the phone in it turns.
    Object.assign(frame.style, isLandscape ? { width: '844px', height: '390px' } : { width: '', height: '' });
    return;
  }
  const { innerWidth, innerHeight } = window;
  const size = isLandscape ? { width: innerHeight, height: innerWidth } : { width: innerWidth, height: innerHeight };
  Object.assign(document.body.style, {
    width: `${size.width}px`,
    height: `${size.height}px`,
    transformOrigin: '0 0',
    transform: isLandscape ? `translateX(${innerWidth}px) rotate(90deg)` : '',
  });
  Element.prototype.getBoundingClientRect = function () {
    const { x, y, width, height } = upright.call(this);
    return isLandscape ? new DOMRect(y, innerWidth - x - width, height, width) : new DOMRect(x, y, width, height);
  };
  Object.defineProperty(window, 'visualViewport', { configurable: true, value: { ...size, scale: 1 } });
  viewport?.dispatchEvent(new Event('resize'));
}

const viewport = isPage ? window.visualViewport : undefined;
const upright = isPage ? Element.prototype.getBoundingClientRect : () => new DOMRect();

export default {
  getInitialOrientation: () => orientation,
  getOrientation: (answer: Listener) => answer(orientation),
  lockToPortrait: () => turn('PORTRAIT'),
  lockToLandscape: () => turn('LANDSCAPE-LEFT'),
  unlockAllOrientations: () => {},
  addOrientationListener: (listener: Listener) => void listeners.add(listener),
  removeOrientationListener: (listener: Listener) => void listeners.delete(listener),
};
