const isPositiveText = (text: string) => /^\d*\.?\d*$/.test(text) && Number(text) > 0;

/**
 * The quantity after a change: what can't be one leaves it as it was, and so does a typed 0. What deleting leaves of a
 * quantity below 1 is taken on the way.
 */
export function typedQuantity(text: string, before: string | null | undefined = '') {
  const isOnTheWay = text === '' || (before !== text && before?.startsWith(text));
  return isOnTheWay || isPositiveText(text) ? text.replace(/^0+(?=\d)/, '').replace(/^\./, '0.') : (before ?? '');
}
