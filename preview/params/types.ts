import { phone } from '../host';

/** Parameters with which each route of a feature can be opened; a list for several ways. */
export type Samples<Params> = { [Name in keyof Params]: Params[Name] | readonly Params[Name][] };

/** Stands for a caller's callback, and shows on the page what it was handed. */
export const handBack = (...answer: unknown[]) => {
  phone.show(answer.length ? `收到结果 ${JSON.stringify(answer[0] ?? '').slice(0, 120)}` : '收到通知');
};
