/** What the phone's engine has of ES2023. It lacks `toSorted`, so that edition can't be declared whole. */
interface ReadonlyArray<T> {
  findLast(test: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, count: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed' | 'toSpliced' | 'with'> {}
