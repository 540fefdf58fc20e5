import type { TextStyle } from 'react-native';

/** Of what a day said before it was changed. */
export const oldLook: TextStyle = { opacity: 0.3, textDecorationLine: 'line-through' };
