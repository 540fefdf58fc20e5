import Ban from 'lucide-react-native/icons/ban';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { FooterButtonGroupProps } from './FooterButtonGroup';
import { FooterButtonGroup } from './FooterButtonGroup';

interface AbortBarProps extends FooterButtonGroupProps {
  /** Whether the action at the left is there. */
  isAbort?: boolean;
  abortText?: string;
  onAbort?: () => unknown;
}

/** A footer of buttons, with an action that gives the record up before them. */
export function AbortBar({ isAbort, abortText, onAbort, disabled, buttonList }: AbortBarProps) {
  const [, run] = useRunning();
  return (
    <SafeAreaView edges={['bottom']} style={styles.area}>
      <Row style={styles.bar}>
        {isAbort && (
          <TouchableOpacity
            style={[styles.abort, disabled && styles.disabled]}
            disabled={disabled}
            onPress={() => void (onAbort && run(onAbort))}
            accessibilityRole="button"
          >
            <Ban size={20} color={grayTextColor} />
            <Text style={styles.text}>{abortText}</Text>
          </TouchableOpacity>
        )}
        <FooterButtonGroup buttonList={buttonList} disabled={disabled} />
      </Row>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  area: {
    backgroundColor: whiteColor,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
    elevation: 2,
  },
  bar: { alignItems: 'center', height: 78, gap: spaces.m, paddingHorizontal: spaces.m },
  abort: { alignItems: 'center', justifyContent: 'center', gap: spaces.xs, minWidth: touchSize, minHeight: touchSize },
  disabled: { opacity: 0.5 },
  text: { fontSize: fontSizes.small, color: grayTextColor },
});
