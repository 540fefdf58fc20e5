import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { useRunning } from './useRunning';
import { useScreenSize } from './useScreenSize';
import { useStable } from './useStable';

interface HeaderButtonLook {
  color?: string;
  /** Drawn in place of the text, which then only names the button. */
  icon?: ComponentType<{ size?: number; color?: string }>;
  /** The text stands beside the icon. */
  hasText?: boolean;
}

/** Puts a button at the right of the screen's header, while it has a text. It runs one press at a time. */
export function useHeaderButton(
  text: string | false | null | undefined,
  onPress: () => unknown,
  { color = primaryColor, icon, hasText }: HeaderButtonLook = {},
) {
  const navigation = useNavigation();
  const press = useStable(onPress);
  const { width } = useScreenSize();

  useLayoutEffect(() => {
    if (!text) return;
    // The title stands in the middle, and by itself knows nothing of the width of a text beside it.
    const taken = text.length * fontSizes.body + 2 * spaces.edge + (icon ? 16 + spaces.xs : 0);
    navigation.setOptions({
      headerTitleContainerStyle: icon && !hasText ? undefined : { maxWidth: width - 2 * taken },
      headerRight: () => <HeaderButton text={text} color={color} icon={icon} hasText={hasText} onPress={press} />,
    });
    return () => navigation.setOptions({ headerRight: undefined, headerTitleContainerStyle: undefined });
  }, [navigation, text, color, icon, hasText, press, width]);
}

function HeaderButton({
  text,
  color,
  icon: Icon,
  hasText = !Icon,
  onPress,
}: HeaderButtonLook & { text: string; onPress: () => unknown }) {
  const [, run] = useRunning();
  return (
    <TouchableOpacity
      style={styles.button}
      onPress={() => void run(onPress)}
      accessibilityRole="button"
      accessibilityLabel={text}
    >
      {Icon && <Icon size={hasText ? 16 : 20} color={color} />}
      {hasText && <Text style={{ fontSize: fontSizes.body, color }}>{text}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: touchSize,
    minHeight: touchSize,
    flexDirection: 'row',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
