/** Endpoints by verb and path, such as 'POST /office/draftBox/add/v1'; each gets the query or the body and returns the payload. */
export type Endpoints = Record<
  `${'GET' | 'POST'} /${string}`,
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint knows its own parameters
  (params: any, session: { companyId: string }) => unknown
>;

/** Ways in which a screen can be tried without a working service. */
export const faults = ['error', 'empty', 'slow', 'garbled', 'nulls', 'numbers'] as const;
export type Fault = (typeof faults)[number];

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
export function page<Row>(rows: readonly Row[], query: { current?: unknown; size?: unknown } = {}) {
  // In the query of a GET they are texts.
  const current = Number(query.current) || 1;
  const size = Number(query.size) || 20;
  return {
    records: rows.slice((current - 1) * size, current * size),
    total: rows.length,
    pages: Math.ceil(rows.length / size),
    current,
  };
}
