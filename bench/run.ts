import { launch } from '../e2e/browser';
import { startServer } from '../preview/server';
import { measureLists } from './lists';
import { measureStart } from './start';

const PORT = Number(process.env.PORT) || 8091;

async function main() {
  const server = await startServer(PORT);
  const browser = await launch();
  const isQuick = await measureStart(browser, PORT);
  const isSmooth = await measureLists(browser, PORT);
  await browser.close();
  server.close();
  process.exit(isQuick && isSmooth ? 0 : 1);
}

main();
