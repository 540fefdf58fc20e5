export const isId = (name: string) => /^id$|Ids?$/.test(name);
const PAGE_COUNTS = ['total', 'pages', 'current'];

/** A payload as real back ends send it: lists and records keep their shape, ids and flags, and nothing else. */
export function withNulls(data: unknown): unknown {
  if (Array.isArray(data)) return data.map(withNulls);
  if (typeof data !== 'object' || data === null) return data;
  const isKept = (name: string, value: unknown) =>
    isId(name) || !['string', 'number'].includes(typeof value) || ('records' in data && PAGE_COUNTS.includes(name));
  return Object.fromEntries(
    Object.entries(data).map(([name, value]) => [name, isKept(name, value) ? withNulls(value) : null]),
  );
}
