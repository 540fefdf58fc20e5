import { type ComponentType, lazy } from 'react';

/** Pages of the gallery by title; each shows some components with sample data. */
export const sections: Record<string, ComponentType> = {
  文字与提示: lazy(() => import('./Feedback')),
  空状态: lazy(() => import('./EmptyStates')),
};
