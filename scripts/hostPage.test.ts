import { readFileSync } from 'node:fs';
import path from 'node:path';

const read = (file: string) => readFileSync(path.join(__dirname, '..', file), 'utf8');

/** How many parameters each method in a text has. */
function countParameters(text: string) {
  const counts: Record<string, number> = {};
  for (const { 0: start, 1: name, index } of text.matchAll(/(\w+)(?:<\w+>)?\(/g)) {
    let own = '';
    for (let depth = 1, i = index + start.length; depth; i++) {
      if ('({'.includes(text[i])) depth++;
      if (')}'.includes(text[i])) depth--;
      if (depth === 1) own += text[i];
    }
    counts[name] = own.split(',').filter((parameter) => parameter.trim()).length;
  }
  return counts;
}

// React Native refuses to call a native method that takes more or fewer.
test('the page for hosts has every native method, with its parameters', () => {
  const asked = /interface HostModules {(.*)React Native's own/s.exec(read('src/native/host.ts'))?.[1] ?? '';
  const rows = read('docs/host.md').match(/^\|.*`\w+\(.*$/gm) ?? [];
  expect(countParameters(rows.join('\n'))).toEqual(countParameters(asked));
  expect(countParameters(asked)).toMatchObject({ uploadImages: 1, takePreReceivingOrderPhotos: 4, exit: 0 });
});
