/** The host, a link or the phone's storage may name by a text what the service names by a number. */
export const isSameId = (one: unknown, other: unknown) => String(one ?? '') === String(other ?? '');
