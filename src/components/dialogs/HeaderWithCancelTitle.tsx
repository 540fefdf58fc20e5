import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';

export interface HeaderWithCancelTitleProps {
  title?: string;
  /** Shows "取消" even without `dismissCallBack`. */
  isShowLeftText?: boolean;
  dismissCallBack?: () => void;
  /** Shows "确认" even without `affirmCallBack`. */
  isShowRightText?: boolean;
  affirmCallBack?: () => void;
  appendViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
}

/** The head of a sheet. */
export const HeaderWithCancelTitle = ({
  title,
  isShowLeftText,
  dismissCallBack,
  isShowRightText,
  affirmCallBack,
  appendViewStyle,
  titleStyle,
  cancelTextStyle,
}: HeaderWithCancelTitleProps) => (
  <View style={[styles.header, appendViewStyle]}>
    <Text numberOfLines={1} style={[styles.title, titleStyle]}>
      {title}
    </Text>
    {(isShowLeftText || dismissCallBack) && (
      <TouchableOpacity
        style={[styles.button, styles.left]}
        onPress={() => dismissCallBack?.()}
        accessibilityRole="button"
      >
        <Text style={[styles.cancel, cancelTextStyle]}>取消</Text>
      </TouchableOpacity>
    )}
    {(isShowRightText || affirmCallBack) && (
      <TouchableOpacity
        style={[styles.button, styles.right]}
        onPress={() => affirmCallBack?.()}
        accessibilityRole="button"
      >
        <Text style={styles.confirm}>确认</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '65%', fontSize: 17, fontWeight: 'bold', color: '#121212', textAlign: 'center' },
  button: { position: 'absolute', top: 0, bottom: 0, minWidth: 44, justifyContent: 'center' },
  left: { left: 0, paddingLeft: 13, paddingRight: 8 },
  right: { right: 0, paddingRight: 15, paddingLeft: 8 },
  cancel: { fontSize: 15, color: '#121212' },
  confirm: { fontSize: 15, fontWeight: 'bold', color: '#3A79EFFF' },
});
