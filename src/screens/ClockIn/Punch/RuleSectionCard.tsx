/*
 * Draws a card whose header shows or hides its content. The card holds the open state and passes
 * it to the header, which reports presses back and turns its arrow. Closed content is taken out of
 * the tree, so state inside the children is lost on closing.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '~/components/text/Text';
import { brightBlueColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface RuleSectionCardProps {
  title?: string | null;
  isOpenAtFirst?: boolean;
  children: ReactNode;
}

/** A section of rules that opens and closes by its header. */
export function RuleSectionCard({ title, isOpenAtFirst = false, children }: RuleSectionCardProps) {
  // isOpenAtFirst counts for the first render only; changing it later neither opens nor closes the
  // card.
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return (
    <View style={styles.card}>
      <RuleSectionHeader title={title} isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

interface RuleSectionHeaderProps {
  title?: string | null;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * The arrow points up while the section is open and is turned by half a circle while it is closed.
 */
const RuleSectionHeader = ({ title, isOpen, onPress }: RuleSectionHeaderProps) => (
  <TouchableOpacity
    style={styles.header}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityState={{ expanded: isOpen }}
  >
    <Text style={styles.title}> {title || '-'}</Text>
    <Animated.View style={[turning, { transform: [{ rotate: isOpen ? '0deg' : '180deg' }] }]}>
      <ChevronUp size={20} color={noteColor} />
    </Animated.View>
  </TouchableOpacity>
);

/**
 * Makes the arrow turn over 400 ms when its angle changes; the content itself appears and goes at
 * once.
 */
const turning = {
  transitionProperty: 'transform',
  transitionDuration: 400,
  transitionTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  header: { minHeight: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spaces.edge },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: '500', color: brightBlueColor },
  content: { gap: spaces.s, paddingHorizontal: spaces.m, paddingBottom: spaces.m },
});
