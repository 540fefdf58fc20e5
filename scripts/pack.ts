import { createHash, createPrivateKey, type KeyLike, type KeyObject, randomBytes, sign } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** A number that begins with the time, since phones take only what is newer than they are. */
export function newId(now = Date.now()) {
  const random = randomBytes(10).toString('hex');
  const variant = '89ab'[Number.parseInt(random[3], 16) % 4];
  const digits = `${now.toString(16).padStart(12, '0')}7${random.slice(0, 3)}${variant}${random.slice(4, 19)}`;
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

/** Phones check signatures of RSA keys alone: another one's update would be refused by each of them. */
export function readKey(file: string) {
  const text = readFileSync(file);
  let key: KeyObject | undefined;
  try {
    key = createPrivateKey(text);
  } catch {}
  if (key?.asymmetricKeyType !== 'rsa') throw new Error(`${file} holds no private RSA key, and phones take no other.`);
  return key;
}

const hashOf = (file: string) => createHash('sha256').update(readFileSync(file)).digest();

/** What phones check with the public key that the host holds. */
const signatureOf = (file: string, key: KeyLike) => sign('sha256', hashOf(file), key).toString('base64');

/** Tells the phone which update it has, and what is in it. */
export function writeManifest(folder: string, id: string, key: KeyLike) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && entry.name !== 'manifest.json')
    .map((entry) => path.join(entry.parentPath, entry.name))
    .sort();
  const assets = Object.fromEntries(
    files.map((file) => [
      path.relative(folder, file).split(path.sep).join('/'),
      { fileHash: hashOf(file).toString('hex'), signature: signatureOf(file, key) },
    ]),
  );
  writeFileSync(path.join(folder, 'manifest.json'), `${JSON.stringify({ bundleId: id, assets })}\n`);
}

interface Update {
  id: string;
  archive: string;
  key: KeyLike;
}

/** What the update service answers to a phone that may have this update, but for the address of the archive. */
export const answerFor = ({ id, archive, key }: Update) => ({
  id,
  status: 'UPDATE',
  shouldForceUpdate: false,
  message: null,
  fileUrl: null as string | null,
  fileHash: `sig:${signatureOf(archive, key)}`,
});
