import { home } from './home';

/** Sample parameters with which each route can be opened; one line a feature. */
export const sampleParams: Record<string, object | undefined> = {
  ...home,
};
