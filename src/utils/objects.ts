/** A record's own values in the order of its keys. */
export const getObjectValues = <Value>(record: Readonly<Record<string, Value>>) => Object.values(record);
