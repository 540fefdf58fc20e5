import { watch } from 'node:fs';
import path from 'node:path';
import type * as Service from './service';

const folder = path.join(__dirname, 'service');
const ownCode = [__dirname, path.join(__dirname, '../src')];

let service = require('./service') as typeof Service;
let isOutdated = false;

/** The sample service as its files are now. A change begins its records anew; a file that doesn't load waits. */
export function currentService() {
  if (!isOutdated) return service;
  isOutdated = false;
  for (const file of Object.keys(require.cache))
    if (ownCode.some((own) => file.startsWith(own + path.sep)) && file !== __filename) delete require.cache[file];
  try {
    service = require('./service');
  } catch (error) {
    console.error(`示例服务没有更新：${(error as Error).message}`);
  }
  return service;
}

export function watchService() {
  watch(folder, { recursive: true }, () => {
    isOutdated = true;
  }).unref();
}
