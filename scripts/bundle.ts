import { statSync } from 'node:fs';
import path from 'node:path';
import { buildRelease } from './buildRelease';

async function main(settings?: string) {
  if (!settings) throw new Error('Name the file of settings: npm run bundle -- settings.json (see docs/host.md).');
  for (const { platform, folder, bundle } of await buildRelease(settings)) {
    const size = (statSync(bundle).size / 1024 / 1024).toFixed(2);
    console.log(`${platform}: ship ${path.relative('.', folder)}, whose ${path.basename(bundle)} has ${size} MB`);
  }
}

main(process.argv[2]).catch((error) => {
  console.error(error.message);
  process.exit(1);
});
