import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { Dimensions, StatusBar } from 'react-native';

/** Every phone held upright has the same. */
export const HEADER_HEIGHT = getDefaultHeaderHeight(Dimensions.get('window'), false, StatusBar.currentHeight ?? 0);
export const NAVIGATION_HEIGHT = HEADER_HEIGHT - (StatusBar.currentHeight ?? 0);
