import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { DINProBoldFont } from '~/theme/sizes';
import { Row } from '../layout/Row';
import { Text } from './Text';

interface DayBadgeProps {
  props?: {
    days?: number;
    unit?: string;
    /** Red in place of blue. */
    isOvertimeStatus?: boolean;
    style?: StyleProp<ViewStyle>;
    letContainerStyle?: StyleProp<ViewStyle>;
    letTextStyle?: StyleProp<TextStyle>;
    rightContainerStyle?: StyleProp<ViewStyle>;
    rightTextStyle?: StyleProp<TextStyle>;
  };
}

/** How many days are left or overdue. */
export function DayBadge({ props: badge = {} }: DayBadgeProps) {
  const { days, unit = '天', isOvertimeStatus } = badge;
  return (
    <Row style={[styles.badge, badge.style]}>
      <View style={[styles.left, isOvertimeStatus && styles.lateLeft, badge.letContainerStyle]}>
        <Text style={[styles.days, badge.letTextStyle]}>{days}</Text>
      </View>
      <View style={[styles.right, isOvertimeStatus && styles.lateRight, badge.rightContainerStyle]}>
        <Text style={[styles.unit, badge.rightTextStyle]}>{unit}</Text>
      </View>
    </Row>
  );
}

const box = { minHeight: 34, justifyContent: 'center' } as const;
const text = { color: whiteColor, fontFamily: DINProBoldFont };

const styles = StyleSheet.create({
  badge: { alignItems: 'center' },
  left: {
    ...box,
    paddingLeft: 8,
    paddingRight: 5,
    backgroundColor: '#6FA1FFFF',
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  right: {
    ...box,
    paddingLeft: 6,
    paddingRight: 8,
    backgroundColor: '#3279FFFF',
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  lateLeft: { backgroundColor: '#FF7B7BFF' },
  lateRight: { backgroundColor: '#FF3D3DFF' },
  days: {
    ...text,
    fontSize: 30,
    lineHeight: 34,
    textShadowColor: 'rgba(0,0,0,0.2)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  unit: { ...text, fontSize: 16 },
});
