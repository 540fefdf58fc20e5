import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import picture from '~/assets/ic_job_invite.png';
import { Text } from '~/components/text/Text';
import { normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface InviteMemberRowProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const InviteMemberRow = ({ onPress, style }: InviteMemberRowProps) => (
  <TouchableOpacity style={[styles.row, style]} onPress={onPress} accessibilityRole="button">
    <Image source={picture} style={styles.picture} />
    <Text style={styles.text}>邀请人员</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingLeft: 20,
    backgroundColor: whiteColor,
  },
  picture: { width: 26, height: 26 },
  text: { fontSize: 18, color: normalColor },
});
