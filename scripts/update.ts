import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { buildRelease } from './buildRelease';
import { answerFor, newId, readKey, writeManifest } from './pack';
import { readSettings } from './release';

const USAGE = 'npm run update -- settings.json private-key.pem https://where/the/archives/will/lie (see docs/host.md)';

/** Packs and signs what `npm run bundle` makes as an update for hosts that are out already. */
async function main([settings, keyFile, address]: string[]) {
  if (!settings || !keyFile || !address?.startsWith('https://')) throw new Error(USAGE);
  if (!readSettings(settings).updateUrl)
    throw new Error(`${settings} names no updateUrl: phones would look for no update after this one.`);
  const key = readKey(keyFile);
  const { createZip } = await import('@hot-updater/cli-tools');
  for (const { platform, folder } of await buildRelease(settings)) {
    const id = newId();
    const out = path.resolve('dist/updates', platform);
    rmSync(out, { recursive: true, force: true });
    mkdirSync(out, { recursive: true });
    const archive = path.join(out, `${id}.zip`);
    writeManifest(folder, id, key);
    await createZip({ outfile: archive, targetDir: folder });
    rmSync(path.join(folder, 'manifest.json'));
    const fileUrl = `${address.replace(/\/+$/, '')}/${platform}/${path.basename(archive)}`;
    const answer = { ...answerFor({ id, archive, key }), fileUrl };
    writeFileSync(path.join(out, 'update.json'), `${JSON.stringify(answer, null, 2)}\n`);
    console.log(`${platform}: ${path.relative('.', archive)}, and what the update service answers in update.json`);
  }
}

main(process.argv.slice(2)).catch((error) => {
  console.error(error.message);
  process.exit(1);
});
