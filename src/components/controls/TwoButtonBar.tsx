import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { whiteColor } from '~/theme/colors';
import { Button, type ButtonProps } from './Button';

interface TwoButtonBarProps {
  leftText?: string;
  rightText?: ReactNode;
  onLeft?: () => void;
  onRight?: () => void;
  /** Override the look of the button. */
  leftProps?: ButtonProps;
  rightProps?: ButtonProps;
}

/** A footer with two equal buttons. */
export const TwoButtonBar = ({
  leftText = '取消',
  rightText = '确认',
  onLeft,
  onRight,
  leftProps = { bordered: true },
  rightProps,
}: TwoButtonBarProps) => (
  <SafeAreaView edges={['bottom']} style={styles.area}>
    <View style={styles.bar}>
      <Button rounded primary block large onPress={onLeft} style={styles.button} {...leftProps}>
        {leftText}
      </Button>
      <Button rounded primary block large onPress={onRight} style={styles.button} {...rightProps}>
        {rightText}
      </Button>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  area: { backgroundColor: whiteColor, borderTopWidth: 1, borderTopColor: '#F7F7F7' },
  bar: { flexDirection: 'row', paddingVertical: 15, paddingHorizontal: 12 },
  button: { flex: 1, marginHorizontal: 8, paddingHorizontal: 4, borderRadius: 8 },
});
