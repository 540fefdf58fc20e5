import { readFileSync } from 'node:fs';
import { addresses } from '~/addresses';
import { settings } from '~/settings';

type Given = Record<string, unknown>;

const PLACEHOLDER = /(^|\.)(example(\.(com|org|net))?|invalid|localhost|test)$/;
/** Paths are written right behind these. */
const FOLDERS = ['consoleUrl', 'testConsoleUrl', 'filePreviewUrl'];

/** The settings in a file, which may have been written by hand. */
export function readSettings(file: string): Given {
  const text = readFileSync(file, 'utf8');
  let given: unknown;
  try {
    given = JSON.parse(text);
  } catch (error) {
    throw new Error(`${file} isn't JSON: ${(error as Error).message}`);
  }
  if (!given || typeof given !== 'object' || Array.isArray(given)) throw new Error(`${file} must hold { … }`);
  const faults = faultsOf(given as Given);
  if (faults.length) throw new Error(`${file} can't make a release:\n  ${faults.join('\n  ')}`);
  return given as Given;
}

/** What keeps settings from making a release that works. */
export function faultsOf(given: Given): string[] {
  const missing = Object.keys(addresses).filter((name) => !given[name]);
  const wrong = Object.entries(given).flatMap(([name, value]) => {
    const fault = missing.includes(name) ? undefined : faultOf(name, value);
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
  if (FOLDERS.includes(name) && !value.endsWith('/')) return 'must end with "/"';
  if (name === 'deepLinkHost' && !/^[\w.-]+$/.test(value)) return 'must be the name of a host, not an address';
  const host = name.endsWith('Url') ? new URL(value).hostname : value;
  if (PLACEHOLDER.test(host) || value === addresses.hotline) return 'is a placeholder';
  return undefined;
}
