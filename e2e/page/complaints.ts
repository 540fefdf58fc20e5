/** Everything that has gone wrong since the check began. */
const complaints = new Set<string>();
const rejections: PromiseRejectionEvent[] = [];

export const complain = (text: string) => void complaints.add(text);

export const describe = (what: unknown) =>
  what instanceof Error
    ? `${what} ${
        what.stack
          ?.match(/^ +at .*/gm)
          ?.slice(0, 4)
          .join('') ?? ''
      }`
    : String(what);

function format([first, ...rest]: unknown[]) {
  const text = describe(first).replace(/%[so]/g, () => describe(rest.shift() ?? ''));
  return [text, ...rest.map(describe)].join(' ').replace(/\s+/g, ' ').slice(0, 600);
}

const nothing = () => {};
Object.assign(console, {
  error: (...args: unknown[]) => complain(`控制台报错：${format(args)}`),
  warn: nothing,
  info: nothing,
  log: nothing,
  // With these React would keep a record of every drawing for the browser's tools.
  timeStamp: undefined,
  createTask: undefined,
});
addEventListener('error', (event) => complain(`异常：${format([event.error ?? event.message])}`));
addEventListener('unhandledrejection', (event) => rejections.push(event));

export function takeComplaints() {
  // By now the preview has marked those of which the person was told.
  for (const { defaultPrevented, reason } of rejections.splice(0)) {
    if (!defaultPrevented) complain(`没人处理的失败：${format([reason])}`);
  }
  const taken = [...complaints];
  complaints.clear();
  return taken;
}
