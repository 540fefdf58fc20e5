import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import picture from '~/assets/empty/pic_default_content.png';
import { Text } from '../text/Text';

interface NoContentViewProps {
  textTips?: string;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A plain placeholder inside a page; `EmptyView` is the one for whole pages and lists. */
export const NoContentView = ({ textTips = '暂无内容', style, imageStyle, textStyle }: NoContentViewProps) => (
  <View style={[styles.block, style]}>
    <Image source={picture} style={[styles.picture, imageStyle]} resizeMode="contain" />
    <Text style={[styles.text, textStyle]}>{textTips}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 60, alignItems: 'center' },
  picture: { width: 160, height: 160 },
  text: { marginTop: 20, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
});
