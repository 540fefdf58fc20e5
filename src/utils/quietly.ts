/** For loads that nothing waits for: the request client has told of a failure, and what is shown stays. */
export function quietly(...loads: Promise<unknown>[]) {
  for (const load of loads) load.catch(() => {});
}
