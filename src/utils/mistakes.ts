import { Cancelled } from './feedback';

export const MISTAKE = '程序出了点问题，请稍后重试';

const reported = new WeakSet<Error>();

export const mistakes = {
  /** Replaced where crash reports are sent. */
  report: (error: Error): void => console.error(error),
};

/** Whatever is meant for the person is written in Chinese, and what the phone fails with has a code. */
export const isMistake = (error: unknown): error is Error =>
  error instanceof Error &&
  !(error instanceof Cancelled || 'code' in error) &&
  (error instanceof TypeError || /^[^\u4e00-\u9fff]+$/.test(error.message));

/** A failure as the person may see it. A mistake of ours is reported, once, and put in other words. */
export function toFailure(error: unknown): { message?: string; code?: string | number } {
  if (!isMistake(error)) return error ?? {};
  if (!reported.has(error)) mistakes.report(error);
  reported.add(error);
  return { message: MISTAKE };
}
