import Big from 'big.js';

interface Words {
  digits: string;
  /** Ten, hundred, thousand. */
  units: readonly string[];
}

const capital: Words = { digits: '零壹贰叁肆伍陆柒捌玖', units: ['', '拾', '佰', '仟'] };
const ordinary: Words = { digits: '零一二三四五六七八九', units: ['', '十', '百', '千'] };

/** A whole number without sign, of any length. */
function spell(number: string, words: Words): string {
  const digits = number.replace(/^0+/, '');
  if (digits.length > 8) return join(digits, 8, '亿', words);
  if (digits.length > 4) return join(digits, 4, '万', words);
  return [...digits]
    .map((digit, i) => words.digits[Number(digit)] + (digit === '0' ? '' : words.units[digits.length - 1 - i]))
    .join('')
    .replace(/零+/g, '零')
    .replace(/零$/, '');
}

function join(digits: string, size: number, unit: string, words: Words) {
  const low = digits.slice(-size);
  const gap = low.startsWith('0') && /[1-9]/.test(low) ? words.digits[0] : '';
  return spell(digits.slice(0, -size), words) + unit + gap + spell(low, words);
}

function read(value: unknown) {
  try {
    return new Big(typeof value === 'string' ? value.trim() : (value as number));
  } catch {
    return undefined;
  }
}

export const ChineseNumerals = {
  /** As banks and bookkeepers write amounts, rounded to 分: 壹佰零叁元伍角. What is no number gives an empty text. */
  toMoney(value: unknown, { outSymbol = true } = {}) {
    const amount = read(value)?.round(2, Big.roundHalfUp);
    if (!amount) return '';
    const [whole, decimals] = amount.abs().toFixed(2).split('.');
    const [jiao, fen] = [...decimals].map((digit) => (digit === '0' ? '' : capital.digits[Number(digit)]));
    const yuan = spell(whole, capital);
    const text = [
      (yuan || !(jiao || fen)) && `${yuan || '零'}元`,
      jiao && `${jiao}角`,
      fen && `${yuan && !jiao ? '零' : ''}${fen}分`,
      !jiao && !fen && '整',
    ];
    return `${outSymbol ? '人民币' : ''}${amount.lt(0) ? '负' : ''}${text.filter(Boolean).join('')}`;
  },

  /** As numbers are read aloud: 一百零三点五. */
  encodeS(value: unknown) {
    const number = read(value);
    if (!number) return '';
    const [whole, decimals] = number.abs().toFixed().split('.');
    const text = (spell(whole, ordinary) || '零').replace(/^一十/, '十');
    const rest = decimals && `点${[...decimals].map((digit) => ordinary.digits[Number(digit)]).join('')}`;
    return `${number.lt(0) ? '负' : ''}${text}${rest ?? ''}`;
  },
};
