import type { ScanResult } from './routes';

/** Reads a code that leads to a page of the service's web host; any other gives nothing. */
export function readPageCode(code: string, htmlHost: string | undefined): ScanResult | undefined {
  // Before the host is known nothing can be the service's.
  if (!htmlHost) return undefined;
  const base = `${withoutScheme(htmlHost).replace(/\/$/, '')}/`;
  const address = withoutScheme(code);
  if (!address.startsWith(base)) return undefined;
  const [key, query] = address.slice(base.length).split('?');
  const pairs = query ? query.split('&').map((pair) => pair.split('=')) : [];
  return { key, params: Object.fromEntries(pairs) };
}

const withoutScheme = (address: string) => address.replace(/^https?:\/\//, '');
