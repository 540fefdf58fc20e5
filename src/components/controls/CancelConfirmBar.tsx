import { StyleSheet } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Row } from '../layout/Row';
import { Button } from './Button';

interface CancelConfirmBarProps {
  leftText?: string;
  rightText?: string;
  onLeft?: () => void;
  onRight?: () => void;
}

/** A footer with the main action on the left. */
export const CancelConfirmBar = ({ leftText = '取消', rightText = '确认', onLeft, onRight }: CancelConfirmBarProps) => (
  <Row style={styles.bar}>
    <Button onPress={onLeft} style={styles.button} textStyle={styles.text}>
      {leftText}
    </Button>
    <Button onPress={onRight} style={[styles.button, styles.outlined]} textStyle={[styles.text, styles.blue]}>
      {rightText}
    </Button>
  </Row>
);

const blue = '#0289DC';

const styles = StyleSheet.create({
  bar: { height: 70, padding: 16, gap: 10, backgroundColor: whiteColor },
  button: {
    flex: 1,
    height: 38,
    minHeight: 38,
    borderWidth: 0.5,
    borderColor: blue,
    borderRadius: 30,
    backgroundColor: blue,
  },
  outlined: { backgroundColor: whiteColor },
  text: { fontSize: 16 },
  blue: { color: blue },
});
