import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { successColor, whiteColor } from '~/theme/colors';

/** In the corner of a team whose workers' real names have been reported. */
export const RealNameMark = () => (
  <View style={styles.mark}>
    <ShieldCheck size={14} color={whiteColor} />
    <Text style={styles.text}>实名制</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderTopRightRadius: 6,
    borderBottomLeftRadius: 6,
    backgroundColor: successColor,
  },
  text: { marginLeft: 3, fontSize: 12, lineHeight: 16, color: whiteColor },
});
