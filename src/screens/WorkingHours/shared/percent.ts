import { decimal } from '~/utils/amounts';

/** A fraction of 1 as whole percent; 0.285 is 29%. */
export const percentOf = (rate: unknown) => `${decimal(rate).times(100).round(0)}%`;
