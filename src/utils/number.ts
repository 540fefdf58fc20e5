import Big from 'big.js';

/**
 * Formats a number by a pattern: "0,0" groups thousands, ".00" fixes the decimals, ".[0000]" allows
 * up to that many, "$" adds the currency sign, "00" pads the integer part, a final "%" writes hundredths. What is no number gives
 * the fallback, or stays as it is.
 */
export function formatNumber(value: unknown, pattern = '0,0.00', fallback = ''): string {
  const number = toBig(value);
  if (!number) return fallback || (typeof value === 'string' ? value : '');
  if (pattern.endsWith('%')) return `${formatNumber(number.times(100).toFixed(), pattern.slice(0, -1))}%`;

  const [, currency, integerPattern, fixed = '', optional = ''] =
    pattern.match(/^(\$?)([0,]+)(?:\.(0*)(?:\[(0+)\])?)?$/) ?? [];
  const rounded = number.toFixed(fixed.length + optional.length, Big.roundHalfUp);
  let [integer, decimals = ''] = rounded.replace('-', '').split('.');
  const spare = decimals.slice(fixed.length).replace(/0+$/, '');
  decimals = decimals.slice(0, fixed.length) + spare;
  if (integerPattern?.includes(',')) integer = integer.replace(/\B(?=(\d{3})+$)/g, ',');
  else integer = integer.padStart(integerPattern?.length ?? 1, '0');

  const minus = rounded.startsWith('-') && /[1-9]/.test(rounded) ? '-' : '';
  return `${minus}${currency ? '¥' : ''}${integer}${decimals && `.${decimals}`}`;
}

/** The value in units of ten thousand; callers write 万 or 万元 after it. */
export function formatThousandNumber(value: unknown, pattern?: string, fallback?: string) {
  const number = toBig(value);
  return formatNumber(number ? number.div(10000).toFixed(2, Big.roundHalfUp) : value, pattern, fallback);
}

/** Amounts come as numbers or as texts, these perhaps with thousands separators. */
export const ungrouped = (value: unknown) => (typeof value === 'string' ? value.replace(/,/g, '').trim() : value);

function toBig(value: unknown) {
  try {
    return new Big(ungrouped(value) as number);
  } catch {
    return undefined;
  }
}
