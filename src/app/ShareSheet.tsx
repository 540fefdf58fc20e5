import { observer } from 'mobx-react-lite';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import wCircle from '~/assets/wCircle.png';
import wechat from '~/assets/wechat.png';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Text } from '~/components/text/Text';
import type { ShareTarget } from '~/native/host';
import { NativeShare } from '~/native/NativeShare';
import { useStores } from '~/stores/useStores';
import { backgroundColor } from '~/theme/colors';

const MESSAGE = 1;
const TIMELINE = 2;

/** Offers where to share what a screen handed to the common store. */
export default observer(function ShareSheet() {
  const { commonStore } = useStores();
  const { shareVisible, shareConfig } = commonStore;
  const close = () => commonStore.shareCancel();

  const share = (platformType: ShareTarget) => {
    NativeShare.shareWeb(shareConfig.title, shareConfig.link, shareConfig.desc, platformType);
    close();
  };

  return (
    <SheetPopWindow isVisible={shareVisible} dismissCallBack={close} appendViewStyles={styles.sheet}>
      <View style={styles.targets}>
        {shareConfig.showMessage && <Target icon={wechat} label="微信好友" onPress={() => share(MESSAGE)} />}
        {shareConfig.showTimeline && <Target icon={wCircle} label="朋友圈" onPress={() => share(TIMELINE)} />}
      </View>
      <TouchableOpacity style={styles.cancel} onPress={close} accessibilityRole="button">
        <Text style={styles.cancelText}>取消</Text>
      </TouchableOpacity>
    </SheetPopWindow>
  );
});

function Target({ icon, label, onPress }: { icon: ImageSourcePropType; label: string; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.target} onPress={onPress} accessibilityRole="button">
      <Image source={icon} style={styles.icon} />
      <Text note>{label}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  targets: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 24 },
  target: { alignItems: 'center', minWidth: 80, gap: 8 },
  icon: { width: 48, height: 48 },
  cancel: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: backgroundColor,
  },
  cancelText: { fontSize: 17, fontWeight: 'bold' },
});
