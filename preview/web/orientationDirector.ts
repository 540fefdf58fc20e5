import { Dimensions } from 'react-native';

/** The phone's orientation. The page turns on its side, as on a phone held upright. */
export const Orientation = { portrait: 1, landscapeRight: 2 };

const isPage = typeof document !== 'undefined';
let orientation = Orientation.portrait;

function turn(next: number) {
  if (next === orientation) return;
  orientation = next;
  if (isPage) turnPage(next !== Orientation.portrait);
  else turnWindow();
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
  lockTo: turn,
  resetSupportedInterfaceOrientations: () => turn(Orientation.portrait),
};
