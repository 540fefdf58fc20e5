import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { fontSizes, spaces } from '~/theme/sizes';

/** Says what is still to be done, and leads there. */
export const NoticeBar = ({
  children,
  action,
  onPress,
}: {
  children: ReactNode;
  action: string;
  onPress: () => void;
}) => (
  <Row style={styles.bar}>
    <View style={styles.text}>{children}</View>
    <Button rounded onPress={onPress} style={styles.button} textStyle={styles.buttonText}>
      {action}
    </Button>
  </Row>
);

const styles = StyleSheet.create({
  bar: { minHeight: 40, alignItems: 'center', paddingHorizontal: spaces.edge, backgroundColor: '#E6EEFD' },
  text: { flex: 1 },
  button: { height: 30, minHeight: 30, alignSelf: 'center', paddingVertical: 0, paddingHorizontal: spaces.edge },
  buttonText: { fontSize: fontSizes.note },
});
