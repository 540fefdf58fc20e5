import { useEffect } from 'react';
import { setStatusBarColor } from '../../native/NativeBridge';
import { statusBarWhiteColor } from '../../theme/colors';
import type { ScreenProps } from '../../theme/headers';
import { SearchPaymentPanel } from './SearchPaymentPanel';
import { useSearchAnswers } from './useSearchAnswers';

/** Finds payments; several can be picked before the person leaves it. */
export default function SearchPaymentListScreen({ route: { params = {} } }: ScreenProps) {
  useEffect(() => setStatusBarColor(statusBarWhiteColor), []);
  return <SearchPaymentPanel {...params} {...useSearchAnswers(params)} />;
}
