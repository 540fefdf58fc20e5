import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { localFile } from '../host/media';
import { fileUrl } from '../service/data/files';

const watermarkData = { title: '施工记录', address: '杭州市滨江区江南大道 588 号', time: '2026-03-12 09:20' };

/** A camera that always sees the same place. */
export default function WaterCamera({ navigation, route }: ScreenProps<'WaterCamera'>) {
  const confirm = () => {
    const data = { ...localFile('水印照片.jpg'), originalPath: localFile('原始照片.jpg').path };
    route.params.onConfirm?.({ data, watermarkData });
    navigation.goBack();
  };
  return (
    <View style={styles.camera}>
      <Image source={{ uri: fileUrl('水印照片.jpg') }} style={styles.view} resizeMode="contain" />
      <TouchableOpacity style={styles.shutter} onPress={confirm} accessibilityRole="button">
        <Text>使用照片</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 1, backgroundColor: '#000', padding: 24, gap: 24 },
  view: { flex: 1 },
  shutter: { minHeight: 52, borderRadius: 26, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
});
