export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What a popover keeps from the edges of the window. */
export const EDGE = 8;
const POINTER = 8;

/**
 * Where a popover of that size stands: on the wanted side of its anchor if there is room for it, otherwise
 * on the roomier side, centred on the anchor as far as the window's edges allow.
 */
export function placePopover(
  anchor: Box,
  size: { width: number; height: number },
  window: { width: number; height: number },
  placement: 'top' | 'bottom' = 'bottom',
) {
  const { above, below } = roomAround(anchor, window);
  const isAbove = placement === 'top' ? size.height <= above || above >= below : size.height > below && above > below;
  const centre = anchor.x + anchor.width / 2;
  const left = clamp(centre - size.width / 2, EDGE, window.width - EDGE - size.width);
  return {
    isAbove,
    left,
    top: isAbove ? anchor.y - POINTER - size.height : anchor.y + anchor.height + POINTER,
    /** From the left edge of the popover; clear of its round corners. */
    pointer: clamp(centre - left, 14, size.width - 14),
  };
}

export function roomAround(anchor: Box, window: { height: number }) {
  return {
    above: anchor.y - POINTER - EDGE,
    below: window.height - anchor.y - anchor.height - POINTER - EDGE,
  };
}

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));
