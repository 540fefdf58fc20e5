export type Path = (string | number)[];

/** "a[0].b" is the member b of the first element of the list a. */
export const toPath = (name: string): Path =>
  [...name.matchAll(/\[(\d+)\]|([^.[\]]+)/g)].map(([, index, part]) => (index === undefined ? part : Number(index)));

export const nameOf = (path: Path) =>
  path.map((part, i) => (typeof part === 'number' ? `[${part}]` : i ? `.${part}` : part)).join('');

export function valueAt(record: unknown, path: Path): unknown {
  return path.reduce((value, part) => (value as Record<string | number, unknown> | undefined | null)?.[part], record);
}

/** A record that holds each value at its path. */
export function nest(entries: readonly (readonly [Path, unknown])[]) {
  const record: Record<string | number, unknown> = {};
  for (const [path, value] of entries) {
    let node = record;
    path.slice(0, -1).forEach((part, i) => {
      node[part] ??= typeof path[i + 1] === 'number' ? [] : {};
      node = node[part] as typeof record;
    });
    node[path[path.length - 1]] = value;
  }
  return record;
}
