import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import phone from '~/assets/ic_phone.png';
import wechat from '~/assets/ic_wechat.png';
import { Button } from '~/components/controls/Button';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface InviteSheetProps {
  visible: boolean;
  onCancel: () => void;
  onWechatInvite?: () => void;
  onPhoneInvite?: () => void;
}

/** The ways in which somebody can be invited. */
export const InviteSheet = ({ visible, onCancel, onWechatInvite, onPhoneInvite }: InviteSheetProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onCancel} onRequestClose={onCancel} style={styles.layer}>
    <SafeAreaView edges={['bottom']} style={styles.panel}>
      <View style={styles.ways}>
        <Way picture={wechat} text="微信邀请" onPress={onWechatInvite} />
        <Way picture={phone} text="手机号邀请" onPress={onPhoneInvite} />
      </View>
      <Divider />
      <Button transparent block large onPress={onCancel} textStyle={styles.cancel}>
        取消
      </Button>
    </SafeAreaView>
  </DialogLayer>
);

const Way = ({ picture, text, onPress }: { picture: ImageSourcePropType; text: string; onPress?: () => void }) => (
  <TouchableOpacity style={styles.way} onPress={onPress} accessibilityRole="button">
    <Image source={picture} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  panel: { width: '100%', backgroundColor: whiteColor, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  ways: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: spaces.l },
  way: { minWidth: 90, alignItems: 'center', gap: spaces.s },
  picture: { width: 60, height: 60 },
  text: { fontSize: fontSizes.body },
  cancel: { color: normalColor },
});
