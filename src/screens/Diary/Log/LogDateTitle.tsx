/*
 * Shows a date as a bold heading that screen readers announce as a header. Without a time the
 * label stands alone, and the space above is zero unless the caller sets it.
 */
import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

interface LogDateTitleProps {
  time?: string | null;
  /** The space above. */
  contentManageTop?: number;
}

/** The day that the logs below are about. */
export const LogDateTitle = ({ time, contentManageTop = 0 }: LogDateTitleProps) => (
  <Text style={[styles.title, { marginTop: contentManageTop }]} accessibilityRole="header">
    {`所属日期: ${time ?? ''}`}
  </Text>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: spaces.edge, paddingBottom: spaces.s, fontSize: fontSizes.body, fontWeight: 'bold' },
});
