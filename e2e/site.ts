import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { page } from '../preview/page';

const BUNDLE = '/e2e/page/index.bundle?platform=web&dev=true&minify=false&lazy=false&inlineSourceMap=false';

/** Nobody looks at these pages, and painting them would take half of the time. */
const unpainted = `<style>
  body { opacity: 0 }
  * { animation-duration: 0s !important; animation-iteration-count: 1 !important; transition: none !important }
</style>`;
const html = page.replace(
  /<script>[\s\S]*<\/script>/,
  `${unpainted}<script>window.process = { env: {} }</script><script src="/code.js"></script>`,
);

async function download(address: string) {
  const response = await fetch(address);
  const type = response.headers.get('content-type') ?? 'text/plain';
  return { status: response.status, type, body: Buffer.from(await response.arrayBuffer()) };
}

/** Serves the page of the checks, and from memory whatever the preview on that port has sent once. */
export async function startSite(previewPort: number) {
  const preview = `http://localhost:${previewPort}`;
  const code = await download(preview + BUNDLE);
  if (code.status !== 200) throw new Error(`代码没有编译成功：${JSON.parse(String(code.body)).message}`);
  // Without the comments at its end, by which stacks would name the preview's long address.
  const lines = String(code.body)
    .split('\n')
    .map((line) => (line.startsWith('//# source') ? '' : line));
  const files = new Map([
    ['/', Promise.resolve({ status: 200, type: 'text/html; charset=utf-8', body: Buffer.from(html) })],
    ['/code.js', Promise.resolve({ ...code, body: Buffer.from(lines.join('\n')) })],
  ]);
  const server = createServer(async ({ url = '' }, res) => {
    const file = files.get(url) ?? download(preview + url);
    files.set(url, file);
    try {
      const { status, type, body } = await file;
      res.writeHead(status, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' }).end(body);
    } catch {
      files.delete(url);
      res.writeHead(502).end();
    }
  });
  await once(server.listen(0), 'listening');

  /** Each module of the bundle ends with its file's name. */
  const fileAt = (line: number) => {
    for (let at = line - 1; at < lines.length; at++) {
      const [, file] = /^\},\d+,.*,"([^"]+)"\);$/.exec(lines[at]) ?? [];
      if (file) return file;
    }
  };
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}/`,
    /** Names files in place of the lines of the bundle. */
    locate: (text: string) => text.replace(/http:\S+\/code\.js:(\d+):\d+/g, (all, line) => fileAt(Number(line)) ?? all),
  };
}

export type Site = Awaited<ReturnType<typeof startSite>>;
