import equal from 'fast-deep-equal';
import { useState } from 'react';

/** State that starts at the value it was given, and again at every other one; an equal one changes nothing. */
export function useFollowing<Value, State = Value>(value: Value, read?: (value: Value) => State) {
  const start = () => (read ? read(value) : (value as unknown as State));
  const [given, setGiven] = useState(value);
  const [own, setOwn] = useState(start);
  if (!equal(value, given)) {
    setGiven(value);
    setOwn(start);
  }
  return [own, setOwn] as const;
}
