/**
 * Tells two screens of a kind apart. Whatever the upper one is opened for carries a mark, and so does each answer to
 * a question that holds one: its texts and its ids, so that the next question is marked as well. The sample service
 * never sees the marks. A lower screen with a mark on it shows what belongs to the upper one.
 */
const MARK = '〓';
const MARK_IN_URL = encodeURIComponent(MARK);

export const hasMark = (text: string) => text.includes(MARK) || text.includes(MARK_IN_URL);
export const unmarked = (text: string) => text.replaceAll(MARK, '').replaceAll(MARK_IN_URL, '');

const isId = (name: string) => /^id$|Ids?$/.test(name);
/** Addresses, and JSON in a text, would no longer be what they are. */
const isWording = (text: string) => /\p{Script=Han}/u.test(text) && !/^([[{/]|\w+:)/.test(text);

export function marked<Value>(value: Value, name = ''): Value {
  if (typeof value === 'string') return (value && (isId(name) || isWording(value)) ? value + MARK : value) as Value;
  if (Array.isArray(value)) return value.map((one) => marked(one, name)) as Value;
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, marked(member, key)])) as Value;
}
