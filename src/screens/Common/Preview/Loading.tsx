import { ActivityIndicator, StyleSheet } from 'react-native';
import { primaryColor } from '~/theme/colors';

export const Loading = () => (
  <ActivityIndicator size="large" color={primaryColor} style={StyleSheet.absoluteFill} accessibilityLabel="加载中" />
);
