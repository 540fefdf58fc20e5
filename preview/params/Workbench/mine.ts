import type { MineRouteParams } from '~/screens/Workbench/Mine/routes';
import type { Samples } from '../types';

export const mine: Samples<MineRouteParams> = { Feedback: { source: 2 }, HelperCenter: {} };
