export * from './colors';
export * from './headers';
export * from './sizes';
export * from './variables';
