import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { isAndroid } from '~/native/platform';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { statusBarWhiteColor } from '~/theme/colors';
import { SearchPaymentPanel } from './SearchPaymentPanel';
import { useSearchAnswers } from './useSearchAnswers';

/** Finds payments; several can be picked before the person leaves it. */
export default function SearchPaymentListScreen({ route: { params } }: ScreenProps<'SearchPaymentList'>) {
  useEffect(whitenStatusBar, []);
  return <SearchPaymentPanel {...params} {...useSearchAnswers(params)} />;
}

/** It stays white when the screen closes; a colour told to the host alone would be lost at the next `StatusBar`. */
function whitenStatusBar() {
  if (!isAndroid()) return;
  StatusBar.setBackgroundColor(statusBarWhiteColor, true);
  StatusBar.setBarStyle('dark-content');
}
