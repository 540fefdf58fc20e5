import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

interface TotalFooterProps {
  /** What the chosen rows cost. */
  amounts: readonly (number | null | undefined)[];
  onConfirm: () => void;
  /** Above the total. */
  children?: ReactNode;
}

/** What the choice comes to, and the button that ends it. */
export const TotalFooter = ({ amounts, onConfirm, children }: TotalFooterProps) => (
  <SafeAreaView edges={['bottom']} style={styles.footer}>
    <Row style={styles.line}>
      <View style={styles.left}>
        {children}
        <Text style={styles.total} numberOfLines={1} adjustsFontSizeToFit>
          合计:
          {amounts.length ? formatNumber(sumOf(amounts)) : '0'}元
        </Text>
      </View>
      <Button primary rounded onPress={onConfirm} style={styles.button}>
        确定
      </Button>
    </Row>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  footer: { backgroundColor: whiteColor, borderTopWidth: 1, borderTopColor: dividerColor },
  line: { minHeight: 64, alignItems: 'center', paddingHorizontal: spaces.edge, paddingVertical: spaces.s },
  left: { flex: 1 },
  total: { fontSize: fontSizes.body, fontWeight: 'bold' },
  button: { width: 110, alignSelf: 'center' },
});
