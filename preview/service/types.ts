/** Endpoints by path; each gets the query or the body and returns the payload. */
// biome-ignore lint/suspicious/noExplicitAny: each endpoint knows its own parameters
export type Endpoints = Record<string, (params: any) => unknown>;

/** Ways in which a screen can be tried without a working service. */
export type Fault = 'error' | 'empty' | 'slow' | 'garbled';

/** The service declines, with words for the person. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 400,
  ) {
    super(message);
  }
}

/** One page of `rows` as list endpoints answer it. */
export function page<Row>(rows: readonly Row[], { current = 1, size = 20 }: { current?: number; size?: number } = {}) {
  return {
    records: rows.slice((current - 1) * size, current * size),
    total: rows.length,
    pages: Math.ceil(rows.length / size),
    current,
  };
}
