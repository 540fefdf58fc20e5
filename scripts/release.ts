import { addresses } from '~/addresses';
import { settings } from '~/settings';

const PLACEHOLDER = /(^|\.)(example(\.(com|org|net))?|invalid|localhost|test)$/;

/** What keeps a file of settings from making a release that works. */
export function faultsOf(given: Record<string, unknown>): string[] {
  const missing = Object.keys(addresses).filter((name) => !given[name]);
  const wrong = Object.entries(given).flatMap(([name, value]) => {
    const fault = faultOf(name, value);
    return fault ? [`${name} ${fault}`] : [];
  });
  return [...missing.map((name) => `${name} is missing`), ...wrong];
}

function faultOf(name: string, value: unknown) {
  if (!Object.hasOwn(settings, name)) return 'is no setting';
  const type = typeof settings[name as keyof typeof settings];
  if (typeof value !== type) return `must be a ${type}`;
  if (typeof value !== 'string' || !value) return undefined;
  if (name.endsWith('Url') && !(value.startsWith('https://') && URL.canParse(value))) return 'must be an https address';
  const host = name.endsWith('Url') ? new URL(value).hostname : value;
  if (PLACEHOLDER.test(host) || value === addresses.hotline) return 'is a placeholder';
  return undefined;
}
