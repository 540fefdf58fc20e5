/** Watches what is sent to the sample service; `answers` stand in for its own, an Error as a refusal with its `code`. */
export function watchRequests(answers: Record<string, unknown> = {}) {
  const served = jest.mocked(fetch).getMockImplementation?.() ?? fetch;
  // biome-ignore lint/suspicious/noExplicitAny: each test knows its bodies
  const sent: { url: string; body: any }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const url = String(address);
    sent.push({ url, body: init?.body ? JSON.parse(String(init.body)) : undefined });
    const path = Object.keys(answers).find((one) => url.includes(one));
    if (!path) return served(address, init);
    const data = answers[path];
    return new Response(
      JSON.stringify(
        data instanceof Error ? { ...data, success: false, message: data.message } : { success: true, data },
      ),
    );
  });
  return (path: string) => sent.filter(({ url }) => url.includes(path)).map(({ body }) => body);
}

/** Keeps the answers on a path back, as a slow network would, until what it hands back is called. */
export function holdAnswers(path: string) {
  const served = globalThis.fetch;
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (address, init) => {
    if (String(address).includes(path)) await held;
    return served(address, init);
  };
  return () => {
    globalThis.fetch = served;
    release();
  };
}

/** Keeps the next answer on a path back, with what the service knows now, until what it hands back is called. */
export function delayAnswer(path: string) {
  const served = globalThis.fetch;
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (address, init) => {
    if (!String(address).includes(path)) return served(address, init);
    globalThis.fetch = served;
    const answer = await served(address, init);
    await held;
    return answer;
  };
  return release;
}

/** The service sends its ids as numbers until the test ends, while the host goes on naming them by texts. */
export function sendNumbers() {
  const served = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
    const headers = { ...(init?.headers as Record<string, string>), 'x-service': 'numbers' };
    return served(address, { ...init, headers });
  });
}
