import equal from 'fast-deep-equal';
import { useState } from 'react';

/** State of a field's own that starts at the value it was given, and again at every other one that is set. */
export function useFollowing<Value>(value: Value) {
  const [given, setGiven] = useState(value);
  const [own, setOwn] = useState(value);
  if (!equal(value, given)) {
    setGiven(value);
    setOwn(value);
  }
  return [own, setOwn] as const;
}
