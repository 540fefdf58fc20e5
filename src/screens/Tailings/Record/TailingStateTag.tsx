import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';

/** Text, ground and border by the service's word for the state. */
const colors: Record<string, readonly [string, string, string]> = {
  已调入: ['#09A857', '#E5F3EC', '#CEE9DC'],
  已调出: ['#676B7C', '#F4F5F6', '#E4E7EB'],
  调出中: ['#FFAA1D', '#FFF2DD', '#FFDFAB'],
  待入库: ['#0289DC', '#E2F3FD', '#CBE5F5'],
  调拨中: ['#FFAA1D', '#FFF2DD', '#FFDFAB'],
};
const others = ['#272C45', '#E4E7EB', '#E4E7EB'] as const;

export function TailingStateTag({ typeText }: { typeText?: string | null }) {
  if (!typeText) return null;
  const [color, backgroundColor, borderColor] = Object.hasOwn(colors, typeText) ? colors[typeText] : others;
  return (
    <View style={[styles.tag, { backgroundColor, borderColor }]}>
      <Text style={[styles.text, { color }]} numberOfLines={1}>
        {typeText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { width: 58, height: 20, alignItems: 'center', justifyContent: 'center', borderWidth: 0.5, borderRadius: 2 },
  text: { fontSize: 11 },
});
