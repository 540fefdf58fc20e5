import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { Dimensions, StatusBar } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Read once, when the module loads. */
export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;
export const HEADER_HEIGHT = getDefaultHeaderHeight({ width, height }, false, StatusBar.currentHeight ?? 0);
export const NAVIGATION_HEIGHT = HEADER_HEIGHT - (StatusBar.currentHeight ?? 0);
