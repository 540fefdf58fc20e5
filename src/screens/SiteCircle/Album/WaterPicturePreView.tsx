import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { saveRemotePicToLocal } from '~/native/album';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { deleteResource } from '~/services/SiteCircle/album';
import { useStores } from '~/stores/useStores';
import { blackColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { BlackAlbumButton } from './albumButtons';

/** One photo, to share, to save, or to delete by whoever took it. */
export default function WaterPicturePreView({ navigation, route }: ScreenProps<'WaterPicturePreView'>) {
  const { loading } = useStores();
  const { data, onRefresh } = route.params;
  const { key, imageUrl = '', avatar, orgName, self } = data;

  const remove = async () => {
    await confirm('确定删除选中照片吗？', '提示', { isDanger: true });
    const removing = deleteResource(key);
    loading.setFullLoading(removing);
    await removing;
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <NavigationBar
        style={styles.bar}
        statusBar={{ backgroundColor: blackColor, barStyle: 'light-content' }}
        leftButton={
          <View style={styles.left}>
            {HeaderButtons.getLeftBackButton(() => onBack(navigation))}
            <View style={styles.taker}>
              <Avatar isAvatar circular src={avatar} style={styles.avatar} />
              <Text numberOfLines={1} style={styles.name}>
                {orgName || '-'}
              </Text>
            </View>
          </View>
        }
      />
      <Image source={{ uri: imageUrl }} style={styles.picture} resizeMode="contain" accessibilityLabel="照片" />
      <BlackAlbumButton
        self={self ?? true}
        shareCallBack={() => NativeShare.shareImage(imageUrl, 1)}
        saveCallBack={() => saveRemotePicToLocal(imageUrl)}
        deleteCallBack={remove}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blackColor },
  bar: { backgroundColor: blackColor },
  left: { flexDirection: 'row', alignItems: 'center' },
  taker: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingLeft: spaces.xs,
    paddingRight: spaces.edge,
    borderRadius: 18,
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
  avatar: { width: 28, height: 28, marginVertical: spaces.xs },
  name: { flexShrink: 1, fontSize: fontSizes.body, color: whiteColor },
  picture: { flex: 1 },
});
