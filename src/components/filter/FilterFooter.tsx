import { StyleSheet, View } from 'react-native';
import { spaces } from '~/theme/sizes';
import { Button } from '../controls/Button';

interface FilterFooterProps {
  onReset?: () => void;
  onConfirm?: () => void;
  confirmText?: string;
}

/** Ends a panel of filters. */
export const FilterFooter = ({ onReset, onConfirm, confirmText = '确定' }: FilterFooterProps) => (
  <View style={styles.row}>
    <Button bordered onPress={onReset} style={styles.reset}>
      重置
    </Button>
    <Button onPress={onConfirm} style={styles.confirm}>
      {confirmText}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge, backgroundColor: 'white' },
  reset: { width: 108 },
  confirm: { flex: 1 },
});
