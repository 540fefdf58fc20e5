import { launch } from '../e2e/browser';
import { startServer } from '../preview/server';
import { measureCommand } from './command';
import { measureLists } from './lists';
import { measureStart } from './start';

const PORT = Number(process.env.PORT) || 8091;

async function main() {
  const browser = await launch();
  const isReady = await measureCommand(browser, PORT + 1);
  const server = await startServer(PORT);
  const isQuick = await measureStart(browser, PORT);
  const isSmooth = await measureLists(browser, PORT);
  await browser.close();
  server.close();
  process.exit(isReady && isQuick && isSmooth ? 0 : 1);
}

main();
