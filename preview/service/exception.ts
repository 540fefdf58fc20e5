import { myUrges, urgeOf } from './data/urges';
import type { Endpoints } from './types';

/** What is late, and who was urged about it. */
export const exception: Endpoints = {
  'POST /office/urge/detail': ({ outId, exceptionType }) => urgeOf(outId, exceptionType) ?? {},
  'POST /office/urge/list': myUrges,
};
