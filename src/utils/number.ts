import Big from 'big.js';

/**
 * Formats a number by a pattern: "0,0" groups thousands, ".00" fixes the decimals,
 * ".[0000]" allows up to that many, "$" adds the currency sign, "00" pads the integer part.
 */
export function formatNumber(value: unknown, pattern = '0,0.00', fallback = ''): string {
  const number = toBig(value);
  if (!number) return fallback || String(value);
  const [, sign, integerPattern, decimalPattern = ''] = pattern.match(/^(\$?)([0,]+)(?:\.(.*))?$/) ?? [];
  const decimals = decimalPattern.replace(/\D/g, '').length;
  const rounded = number.toFixed(decimals, Big.roundHalfUp);
  let [integer, fraction = ''] = rounded.replace('-', '').split('.');
  if (decimalPattern.startsWith('[')) fraction = fraction.replace(/0+$/, '');
  if (integerPattern?.includes(',')) integer = integer.replace(/\B(?=(\d{3})+$)/g, ',');
  else integer = integer.padStart(integerPattern?.length ?? 1, '0');
  const minus = rounded.startsWith('-') && /[1-9]/.test(rounded) ? '-' : '';
  return `${minus}${sign ? '¥' : ''}${integer}${fraction && `.${fraction}`}`;
}

/** The value in units of ten thousand; callers write 万 or 万元 after it. */
export function formatThousandNumber(value: unknown, pattern?: string, fallback?: string) {
  const number = toBig(value);
  return formatNumber(number ? number.div(10000).toFixed(2, Big.roundHalfUp) : value, pattern, fallback);
}

/** What is missing counts as zero; what is no number gives nothing. */
function toBig(value: unknown) {
  if (value === null || value === undefined || value === '') return new Big(0);
  try {
    return new Big(typeof value === 'string' ? value.replace(/,/g, '').trim() : (value as number));
  } catch {
    return undefined;
  }
}
