import { launch } from '../e2e/browser';
import { startServer } from '../preview/server';
import { measureCommand } from './command';
import { measureLists } from './lists';
import { measureStart } from './start';

const PORT = Number(process.env.PORT) || 8091;

/** Only reports: times are too noisy to fail over. The browser run holds the start by counts. */
async function main() {
  const browser = await launch();
  await measureCommand(browser, PORT + 1);
  const server = await startServer(PORT);
  await measureStart(browser, PORT);
  await measureLists(browser, PORT);
  await browser.close();
  server.close();
  process.exit(0);
}

main();
