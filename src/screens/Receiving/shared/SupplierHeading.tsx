import Store from 'lucide-react-native/icons/store';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Who delivered, at the head of a receipt. */
export const SupplierHeading = ({ name, children }: { name?: string | null; children?: ReactNode }) => (
  <Row style={styles.heading}>
    <Store size={20} color={primaryColor} />
    <Text style={styles.name}>{name || '-'}</Text>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.m,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
});
