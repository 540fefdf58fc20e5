import { useRef } from 'react';

/**
 * Changes a field's value as it is by then. Uploads and the viewer end later than the render that began
 * them, and a field in a sheet isn't even drawn meanwhile.
 */
export function useLateChange<Value>(value: Value, onChange: (value: Value) => void) {
  const latest = useRef({ value, onChange });
  latest.current = { value, onChange };

  return (edit: (now: Value) => Value) => {
    latest.current.value = edit(latest.current.value);
    latest.current.onChange(latest.current.value);
  };
}
