import { settings } from '~/settings';

/** Starts every link that opens a screen of the module. */
export const uriPrefix = `hlx.worker://${settings.deepLinkHost}/`;

/** Splits "path?name=value" into the path and its decoded parameters. */
export function parseLink(link: string): { path: string; query: Record<string, string> } {
  const mark = link.indexOf('?');
  if (mark < 0) return { path: link, query: {} };
  const query: Record<string, string> = {};
  for (const pair of link.slice(mark + 1).split('&')) {
    if (!pair) continue;
    const equals = pair.indexOf('=');
    const name = decode(equals < 0 ? pair : pair.slice(0, equals));
    Object.defineProperty(query, name, {
      value: equals < 0 ? '' : decode(pair.slice(equals + 1)),
      enumerable: true,
      configurable: true,
      writable: true,
    });
  }
  return { path: link.slice(0, mark), query };
}

function decode(text: string) {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** A value for a link. Hosts read names as they stand, so only what would change the link is escaped. */
export const escapeValue = (value: string | number) => String(value).replace(/[%&=?#+\s]/g, encodeURIComponent);

/** The record of a JSON text or of a record; anything else gives an empty one. */
export function parseRecord<T extends object>(value: unknown): Partial<T> {
  let record = value;
  if (typeof value === 'string') {
    try {
      record = JSON.parse(value);
    } catch {
      record = undefined;
    }
  }
  return record && typeof record === 'object' ? (record as Partial<T>) : {};
}
