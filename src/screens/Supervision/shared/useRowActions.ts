import { useState } from 'react';
import { unlessExpected } from '~/utils/ApiClient';

/**
 * Runs what is tapped in the rows of a list: one action of a row at a time, whatever runs for the others. With
 * `untilAnew` a row whose action has succeeded rests until the list has brought it again.
 */
export function useRowActions<Row extends object>({ untilAnew = false } = {}) {
  const [resting] = useState(() => new WeakSet<Row>());
  return async (row: Row, operation: () => unknown) => {
    if (resting.has(row)) return;
    resting.add(row);
    try {
      await operation();
      if (!untilAnew) resting.delete(row);
    } catch (error) {
      resting.delete(row);
      unlessExpected(error);
    }
  };
}
