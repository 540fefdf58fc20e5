import { isId } from './nulls';

/** Many back ends send ids as numbers. Ours stay texts; outside they go by these. */
const FIRST = 7_000_000_000;
const numbers = new Map<string, number>();
const texts: string[] = [];

function numberOf(id: string) {
  const known = numbers.get(id);
  if (known) return known;
  numbers.set(id, FIRST + texts.length);
  return FIRST + texts.push(id) - 1;
}

/** Ids have a figure; what has none is a word, such as a field's name. */
const looksLikeId = (text: string) => /^[a-z][\w-]*\d[\w-]*$/i.test(text);

/** A payload with numbers for all ids, wherever they stand. */
export function withNumbers(data: unknown, name = ''): unknown {
  if (typeof data === 'string') return isId(name) && looksLikeId(data) ? numberOf(data) : (numbers.get(data) ?? data);
  if (Array.isArray(data)) return data.map((one) => withNumbers(one, name));
  if (typeof data !== 'object' || data === null) return data;
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, withNumbers(value, key)]));
}

const textOf = (number: string) => texts[Number(number) - FIRST] ?? number;

/** A request as it would be with our own ids: a number, or a text that holds some. */
export const withoutNumbers = (request: string) =>
  request.replace(/"(?:[^"\\]|\\.)*"|\b7\d{9}\b/g, (part) =>
    part.startsWith('"') ? part.replace(/\b7\d{9}\b/g, textOf) : JSON.stringify(textOf(part)),
  );
