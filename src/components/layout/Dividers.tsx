import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { backgroundColor, dividerColor } from '~/theme/colors';
import { Row } from './Row';

interface LineProps {
  style?: StyleProp<ViewStyle>;
}

/** The grey band between two sections. */
export const SectionGap = ({ style }: LineProps) => <View style={[styles.gap, style]} />;

export const Divider = ({ style }: LineProps) => <View style={[styles.divider, style]} />;

export const ThinLine = ({ style }: LineProps) => <View style={[styles.thin, style]} />;

export const DashedDivider = ({ style }: LineProps) => <View style={[styles.dashed, style]} />;

/** Dashes that share the width; `len` is their number. */
export const DashLine = ({
  len = 30,
  dashColor = '#E7E7E7',
  style,
}: LineProps & { len?: number; dashColor?: string }) => (
  <Row style={style}>
    {Array.from({ length: len }, (_, i) => (
      <View key={i} style={[styles.dash, { backgroundColor: dashColor }]} />
    ))}
  </Row>
);

export const Spacer = ({ height, style }: LineProps & { height?: number }) => (
  <View style={[{ height: height || 10 }, style]} />
);

const styles = StyleSheet.create({
  gap: { width: '100%', height: 8, backgroundColor },
  divider: { width: '100%', height: 1, backgroundColor: dividerColor },
  thin: { height: 1, backgroundColor: '#f7f7f7' },
  dashed: {
    flexGrow: 1,
    height: 1,
    maxHeight: 1,
    marginHorizontal: 16,
    borderWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: '#E9E9E9FF',
    borderRadius: 1,
  },
  dash: { flex: 1, height: 1, marginRight: 5 },
});
