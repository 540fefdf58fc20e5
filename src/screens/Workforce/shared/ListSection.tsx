import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ListSectionProps {
  title: string;
  /** Beside the title, in grey. */
  note?: string;
  /** At the right of the title. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white block of rows under a title. */
export const ListSection = ({ title, note, action, style, children }: ListSectionProps) => (
  <View style={[styles.section, style]}>
    <Row style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.note}>{note}</Text>
      {action}
    </Row>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    marginTop: 12,
    backgroundColor: whiteColor,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  header: { alignItems: 'center', minHeight: 44, paddingHorizontal: spaces.m },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { flex: 1, marginLeft: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
});
