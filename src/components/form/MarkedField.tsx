import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dangerColor } from '~/theme/colors';
import { useInSight } from '../layout/FormScrollView';

interface MarkedFieldProps {
  /** While the field keeps its form from being sent; another value with each refusal. */
  refusal: unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Marks a field that has been refused, and brings it into sight each time. */
export function MarkedField({ refusal, style, children }: MarkedFieldProps) {
  const field = useInSight(refusal);
  return (
    <View ref={field} style={[style, Boolean(refusal) && styles.refused]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ refused: { borderLeftWidth: 3, borderColor: dangerColor } });
