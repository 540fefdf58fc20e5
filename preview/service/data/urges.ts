import type { UrgeRecord } from '~/services/exception';
import { now } from './dates';

/** The latest urge about each late record. */
const urges = new Map<string, UrgeRecord>();

export const urgeOf = (outId: string) => urges.get(outId);

interface Flag {
  whetherCall?: number;
  whetherUrge?: number;
}

export function noteUrge(outId: string, { whetherCall, whetherUrge }: Flag, person: Partial<UrgeRecord>) {
  const before = urges.get(outId);
  urges.set(outId, {
    ...before,
    ...person,
    outId,
    gmtCreated: now(),
    whetherCall: whetherCall ?? before?.whetherCall ?? 0,
    whetherUrge: whetherUrge ?? before?.whetherUrge ?? 0,
  });
}
