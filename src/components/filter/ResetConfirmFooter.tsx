import { StyleSheet } from 'react-native';
import { TwoButtonBar } from '../controls/TwoButtonBar';

interface ResetConfirmFooterProps {
  onReset?: () => void;
  onConfirm?: () => void;
  sureText?: string;
}

/** Ends the editor of one filter. */
export const ResetConfirmFooter = ({ onReset, onConfirm, sureText = '确认' }: ResetConfirmFooterProps) => (
  <TwoButtonBar
    leftText="重置"
    rightText={sureText}
    onLeft={() => onReset?.()}
    onRight={() => onConfirm?.()}
    leftProps={{ light: true, primary: false, textStyle: styles.caption }}
    rightProps={{ textStyle: styles.caption }}
  />
);

const styles = StyleSheet.create({ caption: { fontWeight: 'bold' } });
