import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** How far the registration of an invoice has come. */
export const InvoiceStepHeader = ({ isTakePicture = false }: { isTakePicture?: boolean }) => (
  <Row style={styles.header}>
    <Step number={1} caption="发票识别" isReached />
    <View style={[styles.line, { backgroundColor: isTakePicture ? primaryColor : grey }]} />
    <Step number={2} caption="确认发票" isReached={isTakePicture} />
  </Row>
);

const Step = ({ number, caption, isReached }: { number: number; caption: string; isReached: boolean }) => (
  <Row style={styles.step}>
    <View style={[styles.badge, { backgroundColor: isReached ? primaryColor : grey }]}>
      <Text style={styles.number}>{number}</Text>
    </View>
    <Text style={[styles.caption, { color: isReached ? normalColor : grey }]}>{caption}</Text>
  </Row>
);

const grey = '#B6B6B6';

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', gap: spaces.edge, paddingVertical: spaces.m },
  step: { alignItems: 'center', gap: spaces.s },
  badge: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: fontSizes.note, color: whiteColor },
  caption: { fontSize: fontSizes.body },
  line: { width: 56, height: 1 },
});
