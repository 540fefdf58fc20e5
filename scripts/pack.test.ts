import { createHash, generateKeyPairSync, verify } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { answerFor, newId, readKey, writeManifest } from './pack';

test('an update is newer than the one before, in the form that phones compare', () => {
  const ids = [1, 2 ** 40, 2 ** 40 + 1].map(newId);
  for (const id of ids) expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-7[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect([...ids].sort()).toEqual(ids);
});

test('phones find each file of an update signed', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const folder = mkdtempSync(path.join(tmpdir(), 'vorrim-'));
  const isSigned = (file: string, signature: string) => {
    const hash = createHash('sha256').update(readFileSync(file)).digest();
    return verify('sha256', hash, publicKey, Buffer.from(signature, 'base64'));
  };
  try {
    mkdirSync(path.join(folder, 'assets/src'), { recursive: true });
    for (const name of ['main.jsbundle', 'assets/src/logo.png']) writeFileSync(path.join(folder, name), name);
    writeManifest(folder, 'u1', privateKey);
    const { bundleId, assets } = JSON.parse(readFileSync(path.join(folder, 'manifest.json'), 'utf8'));
    expect(bundleId).toBe('u1');
    expect(Object.keys(assets)).toEqual(['assets/src/logo.png', 'main.jsbundle']);
    for (const [name, { signature }] of Object.entries<{ signature: string }>(assets))
      expect(isSigned(path.join(folder, name), signature)).toBe(true);

    const archive = path.join(folder, 'main.jsbundle');
    const [kind, signature] = answerFor({ id: 'u1', archive, key: privateKey }).fileHash.split(':');
    expect([kind, isSigned(archive, signature)]).toEqual(['sig', true]);
    writeFileSync(archive, 'something else');
    expect(isSigned(archive, signature)).toBe(false);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

test('an update is signed with an RSA key or not at all', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'vorrim-'));
  const file = path.join(folder, 'private-key.pem');
  const form = { type: 'pkcs8', format: 'pem' } as const;
  try {
    for (const text of ['no key', generateKeyPairSync('ed25519').privateKey.export(form)]) {
      writeFileSync(file, text);
      expect(() => readKey(file)).toThrow('private-key.pem holds no private RSA key');
    }
    writeFileSync(file, generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey.export(form));
    expect(readKey(file).type).toBe('private');
  } finally {
    rmSync(folder, { recursive: true });
  }
});
