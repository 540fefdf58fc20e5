import { useState } from 'react';
import { useUrging } from '~/screens/Supervision/shared/useUrging';
import type { UrgeFlag } from '~/services/Safety/safety';
import type { UrgeLookup, UrgeRecord } from '~/services/Supervision/exception';

interface Urging {
  /** What is late. */
  lookup: UrgeLookup;
  /** Who is late with it. */
  name?: string | null;
  phone?: string | null;
  /** Tells the service; gets the urge before this one, if there was one. */
  send: (flag: UrgeFlag, earlier: UrgeRecord | undefined) => Promise<unknown>;
}

/** Urges the person responsible: the answer looks up earlier urges and opens the sheet, which is to be drawn. */
export function useUrge({ lookup, name, phone, send }: Urging) {
  const [record] = useState({});
  const [urge, sheets] = useUrging({
    lookup: () => lookup,
    responsible: (_, earlier) => ({ userName: name || earlier?.userName, userMobile: phone }),
    send: ({ flag, earlier }) => send(flag, earlier),
    // The call counts whether or not the dialler has opened.
    tellsOfCall: 'before',
  });
  return [() => urge(record), sheets] as const;
}
