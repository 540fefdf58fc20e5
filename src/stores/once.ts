/** A getter that makes its value when it is first read and keeps it. */
export function once<This extends object, T>(make: (this: This) => T) {
  const made = new WeakMap<This, T>();
  return function (this: This): T {
    let value = made.get(this);
    if (value === undefined) {
      value = make.call(this);
      made.set(this, value);
    }
    return value;
  };
}
