import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import Metro from 'metro';
import { serializeWithoutRepeats } from './chunks';
import { sampleFile } from './files';
import { page } from './page';
import { currentService, watchService } from './reloading';
import { storeName } from './service/data/files';

type Next = (error?: unknown) => void;

/** Starts the running app at a local address: the page, the sample service and the module's code. */
export async function startServer(port: number, building: { maxWorkers?: number } = {}) {
  const config = { ...(await Metro.loadConfig({ port })), ...building };
  const server = {
    ...config.server,
    enhanceMiddleware: (metro: (req: IncomingMessage, res: ServerResponse, next: Next) => void) =>
      ((req: IncomingMessage, res: ServerResponse, next: Next) => {
        const { pathname } = new URL(req.url ?? '/', 'http://localhost');
        if (pathname === '/') respond(res, 200, 'text/html; charset=utf-8', page);
        else if (pathname.startsWith('/api/')) answer(req, res).catch(next);
        else if (pathname.startsWith('/files/')) {
          const file = sampleFile(decodeURIComponent(pathname.slice('/files/'.length)));
          respond(res, 200, file.type, file.body);
        } else {
          if (req.method === 'GET' && req.url?.includes('modulesOnly=true')) keepFewScreens(port, req.url);
          metro(req, res, next);
        }
      }) as never,
  };
  const serializer = { ...config.serializer, customSerializer: serializeWithoutRepeats };
  watchService();
  const { httpServer } = await Metro.runServer({ ...config, server, serializer, reporter: quiet } as never, {});
  return httpServer;
}

const KEPT_SCREENS = 20;
const openedScreens = new Set<string>();
let tidying: NodeJS.Timeout | undefined;

/**
 * Metro remembers everything behind each screen that it ever sent, until the memory is full. It forgets the
 * oldest once nobody is asking: while it does, it can't answer for them.
 */
function keepFewScreens(port: number, url: string) {
  openedScreens.delete(url);
  openedScreens.add(url);
  clearTimeout(tidying);
  tidying = setTimeout(() => {
    for (const oldest of [...openedScreens].slice(0, -KEPT_SCREENS)) {
      openedScreens.delete(oldest);
      fetch(`http://localhost:${port}${oldest}`, { method: 'DELETE' }).catch(() => {});
    }
  }, 5000).unref();
}

/** Only what somebody must act on. */
const quiet = {
  update(event: { type: string; error?: Error }) {
    if (event.type === 'bundling_error') console.error(event.error?.message);
  },
};

async function answer(req: IncomingMessage, res: ServerResponse) {
  const body = req.method === 'POST' ? await text(req) : undefined;
  const headers = Object.entries(req.headers).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  const response = await currentService().serve(
    new Request(`http://localhost${req.url}`, { method: req.method, headers, body }),
  );
  const answered = (await response.text()).replaceAll(storeName, `http://${req.headers.host}/files/`);
  respond(res, response.status, response.headers.get('content-type') ?? 'text/plain', answered);
}

function respond(res: ServerResponse, status: number, type: string, body: string) {
  res.writeHead(status, { 'Content-Type': type, 'Cache-Control': 'no-store' });
  res.end(body);
}
