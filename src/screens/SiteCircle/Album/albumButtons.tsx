import DownloadIcon from 'lucide-react-native/icons/download';
import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import TrashIcon from 'lucide-react-native/icons/trash-2';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useRunning } from '~/components/hooks/useRunning';
import type { IconComponent } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { blackColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ButtonProps {
  icon: IconComponent;
  btnText?: string;
  color: string;
  iconColor?: string;
  /** Without it the button can't be pressed. */
  callBack?: () => unknown;
}

/** A picture over its text. */
function Button({ icon: Icon, btnText = '保存', color, iconColor = color, callBack }: ButtonProps) {
  const [, run] = useRunning();
  return (
    <TouchableOpacity
      style={styles.button}
      disabled={!callBack}
      onPress={() => callBack && void run(callBack)}
      accessibilityRole="button"
      accessibilityState={{ disabled: !callBack }}
    >
      <Icon size={24} color={iconColor} />
      <Text style={[styles.text, { color }]}>{btnText}</Text>
    </TouchableOpacity>
  );
}

const wechatColor = '#2AAE67';

interface WhiteAlbumButtonProps {
  isEnable: boolean;
  shareCallBack: () => unknown;
}

/** Under an album: where the chosen photos go. */
export const WhiteAlbumButton = ({ isEnable, shareCallBack }: WhiteAlbumButtonProps) => (
  <SafeAreaView edges={['bottom']} style={styles.white}>
    <View style={styles.row}>
      <Button
        icon={MessageCircleIcon}
        btnText="微信"
        color={isEnable ? blackColor : '#4A4A4A4D'}
        iconColor={isEnable ? wechatColor : '#4A4A4A4D'}
        callBack={isEnable ? shareCallBack : undefined}
      />
    </View>
  </SafeAreaView>
);

interface BlackAlbumButtonProps {
  /** Whether it is the person's own photo, which he may delete. */
  self: boolean;
  shareCallBack: () => unknown;
  saveCallBack: () => unknown;
  deleteCallBack: () => unknown;
}

/** Under a single photo. */
export const BlackAlbumButton = ({ self, shareCallBack, saveCallBack, deleteCallBack }: BlackAlbumButtonProps) => (
  <View style={[styles.row, styles.black]}>
    <Button
      icon={MessageCircleIcon}
      btnText="分享"
      color={whiteColor}
      iconColor={wechatColor}
      callBack={shareCallBack}
    />
    <Button icon={DownloadIcon} color={whiteColor} callBack={saveCallBack} />
    {self && <Button icon={TrashIcon} btnText="删除" color={whiteColor} callBack={deleteCallBack} />}
  </View>
);

const styles = StyleSheet.create({
  white: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: whiteColor },
  row: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: spaces.m },
  black: { height: 92, alignItems: 'center', backgroundColor: blackColor },
  button: { minWidth: 64, height: 64, alignItems: 'center', justifyContent: 'center', gap: spaces.xs },
  text: { fontSize: fontSizes.note },
});
