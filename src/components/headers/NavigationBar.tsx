import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StatusBarProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { NAVIGATION_HEIGHT } from '~/navigation/sizes';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { FocusStatusBar } from './FocusStatusBar';

interface NavigationBarProps {
  leftButton?: ReactNode;
  rightButton?: ReactNode;
  title?: ReactNode;
  titleColor?: string;
  /** In place of the title. */
  titleView?: ReactNode;
  titleLayoutStyle?: StyleProp<ViewStyle>;
  /** Moves the title's box, which is centred otherwise. */
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** How the phone's status bar looks while the screen is in front. */
  statusBar?: StatusBarProps;
}

/** The header of a screen that hides the stack's own; it begins below the phone's status bar. */
export function NavigationBar({
  leftButton,
  rightButton,
  title,
  titleColor = '#000000',
  titleView,
  titleLayoutStyle,
  contentStyle,
  style,
  statusBar,
}: NavigationBarProps) {
  const [left, measureLeft] = useWidth();
  const [right, measureRight] = useWidth();
  // As far in as the wider button, so that the title stands in the middle of the screen.
  const inset = Math.max(left, right, touchSize) + spaces.xs;

  return (
    <SafeAreaView edges={['top']} style={[styles.area, style]}>
      {statusBar && <FocusStatusBar {...statusBar} />}
      <View style={styles.bar}>
        <View style={styles.left} onLayout={measureLeft}>
          {leftButton}
        </View>
        <View style={[styles.content, { left: inset, right: inset }, contentStyle]}>
          <View style={[styles.titleLayout, titleLayoutStyle]}>
            {titleView ?? (
              <Text numberOfLines={1} style={[styles.title, { color: titleColor }]}>
                {title}
              </Text>
            )}
          </View>
        </View>
        <View style={styles.right} onLayout={measureRight}>
          {rightButton}
        </View>
      </View>
    </SafeAreaView>
  );
}

/** As `contentStyle` it puts the title next to the back arrow, where Android has it. */
export const besideArrow: ViewStyle = { left: 38, alignItems: 'flex-start' };

function useWidth() {
  const [width, setWidth] = useState(0);
  return [width, (event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width)] as const;
}

const styles = StyleSheet.create({
  area: { zIndex: 1 },
  bar: { height: NAVIGATION_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  left: { flexShrink: 1 },
  right: { marginLeft: 'auto' },
  content: {
    position: 'absolute',
    flexShrink: 1,
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  titleLayout: { maxWidth: '100%' },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
});
