import { useEffect, useLayoutEffect, useState } from 'react';
import { isIOS } from '~/native/platform';
import { settings } from '~/settings';

const CLOSING_TIME = 500;
let closedAt = 0;

/** How long a layer that was just closed keeps an iPhone from showing anything else, be it the host's. */
export const closingTime = () => (isIOS() && settings.animations ? CLOSING_TIME : 0);

/**
 * Whether a layer that should be visible may open now. An iPhone never shows one that opens while another
 * is still closing, as a dialog does that is chosen from a sheet.
 */
export function useTurn(visible: boolean, isAnimated: boolean) {
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => {
    if (!visible || !isAnimated) return;
    return () => {
      closedAt = Date.now();
    };
  }, [visible, isAnimated]);

  useEffect(() => {
    const wait = closingTime() && closedAt + closingTime() - Date.now();
    if (!visible || wait <= 0) {
      setOpen(visible);
      return;
    }
    const timer = setTimeout(() => setOpen(true), wait);
    return () => clearTimeout(timer);
  }, [visible]);

  return visible && isOpen;
}
