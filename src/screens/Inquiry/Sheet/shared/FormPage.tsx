import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton, type FooterButtonProps } from '~/components/controls/FooterButton';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The look of the rows of such a page. */
export const cell = { isTable: true, noBorder: false };

/** An enquiry or quote framed like a paper form, above its one button. */
export const FormPage = ({ children, ...button }: FooterButtonProps & { children: ReactNode }) => (
  <View style={styles.page}>
    <FormScrollView>
      <BorderedFrame style={styles.frame}>{children}</BorderedFrame>
    </FormScrollView>
    <FooterButton {...button} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  frame: { margin: spaces.edge },
});
