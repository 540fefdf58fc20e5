import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface FooterGroupButton {
  buttonText: string;
  onPress?: () => unknown;
  bordered?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface FooterButtonGroupProps {
  buttonList?: readonly FooterGroupButton[];
  disabled?: boolean;
}

/** Footer buttons of equal width. While what one started still runs, presses do nothing. */
export const FooterButtonGroup = memo(function FooterButtonGroup({ buttonList, disabled }: FooterButtonGroupProps) {
  const [, run] = useRunning();
  return (
    <Row style={styles.group}>
      {buttonList?.map(({ buttonText, onPress, bordered, buttonStyle, textStyle }) => (
        <Button
          key={buttonText}
          primary
          large
          bordered={bordered}
          disabled={disabled}
          onPress={() => onPress && run(onPress)}
          style={[styles.button, buttonStyle]}
          textStyle={textStyle}
        >
          {buttonText}
        </Button>
      ))}
    </Row>
  );
});

const styles = StyleSheet.create({
  group: { alignItems: 'center', flex: 1, gap: spaces.edge, overflow: 'hidden', backgroundColor: whiteColor },
  button: { flex: 1, paddingHorizontal: spaces.xs, borderRadius: 8 },
});
