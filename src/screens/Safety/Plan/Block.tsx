import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Rows that belong together. */
export const Block = ({ children }: { children: ReactNode }) => <View style={styles.block}>{children}</View>;

const styles = StyleSheet.create({
  block: { marginTop: spaces.s, paddingHorizontal: spaces.edge, backgroundColor: whiteColor },
});
