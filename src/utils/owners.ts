/** Joins what several owners bring. Two owners of one key would silently hide each other, so that stops the start. */
export function joinOwned<Value>(
  kind: string,
  tables: Readonly<Record<string, Readonly<Record<string, Value>>>>,
): Record<string, Value> {
  const claim = claims(kind);
  const joined: Record<string, Value> = {};
  for (const [owner, table] of Object.entries(tables)) {
    for (const [key, value] of Object.entries(table)) {
      claim(key, owner);
      joined[key] = value;
    }
  }
  return joined;
}

/** Gives each key to the first who claims it, and throws at the second. */
export function claims(kind: string) {
  const owners = new Map<string, string>();
  return (key: string, owner: string) => {
    if (owners.has(key)) throw new Error(`The ${kind} ${key} belongs to both ${owners.get(key)} and ${owner}`);
    owners.set(key, owner);
  };
}
