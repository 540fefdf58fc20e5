import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PickedCountFooterProps {
  data: readonly unknown[];
  onConfirm: () => void;
  confirmText?: string;
  /** Whether nobody is an answer too. */
  canNull?: boolean;
}

export const PickedCountFooter = ({ data, onConfirm, confirmText, canNull }: PickedCountFooterProps) => (
  <View style={styles.bar}>
    <Text style={styles.count}>{`已选 ${data.length} 人`}</Text>
    <Button transparent disabled={!data.length && !canNull} onPress={onConfirm} style={styles.touch}>
      <View style={styles.button}>
        <Text numberOfLines={1} style={styles.label}>
          {confirmText || '确定'}
        </Text>
      </View>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 78,
    paddingHorizontal: spaces.m,
  },
  count: { fontSize: fontSizes.body, fontWeight: 'bold', color: '#3A79EF' },
  touch: { paddingHorizontal: 0, alignSelf: 'center' },
  button: {
    minWidth: 74,
    height: 34,
    paddingHorizontal: spaces.s,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
  },
  label: { fontSize: fontSizes.body, color: whiteColor },
});
