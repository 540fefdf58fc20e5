import { Dimensions, Platform } from 'react-native';

/** Read once, for layouts that don't change with the window. */
export const { width: ScreenWidth, height: ScreenHeight } = Dimensions.get('window');
export const isIOS = Platform.OS === 'ios';
