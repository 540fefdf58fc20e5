import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import picture from '~/assets/empty/pic_default_content.png';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Says in a small place that there is nothing. */
export const EmptyHint = ({ content, style }: { content: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.hint, style]}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <Text style={styles.text}>{content}</Text>
  </View>
);

const styles = StyleSheet.create({
  hint: { alignItems: 'center', padding: spaces.m, gap: spaces.s },
  picture: { width: 50, height: 47 },
  text: { color: grayTextColor, textAlign: 'center' },
});
