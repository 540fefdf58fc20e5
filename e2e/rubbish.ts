/** What shows where a value was missing and nobody asked. */
export const RUBBISH = /undefined|null|NaN|\[object Object\]|Invalid Date/;

/** How the page begins that stands in for the whole module after a crash. */
export const CRASHED = 'ops, 程序有点问题';
