import { launch } from '../e2e/browser';
import { startServer } from '../preview/server';
import { measureStart } from './start';

const PORT = Number(process.env.PORT) || 8091;

async function main() {
  const server = await startServer(PORT);
  const browser = await launch();
  const isFast = await measureStart(browser, PORT);
  await browser.close();
  server.close();
  process.exit(isFast ? 0 : 1);
}

main();
