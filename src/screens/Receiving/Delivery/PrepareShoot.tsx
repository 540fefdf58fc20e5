import Camera from 'lucide-react-native/icons/camera';
import Store from 'lucide-react-native/icons/store';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { navToTakeReceivingPhotos } from './deliveryCamera';

/** Says what to photograph of a delivery before its materials are counted. */
export default function PrepareShoot({ route: { params } }: ScreenProps<'PrepareShoot'>) {
  const delivery = { ...params, ...useFormProject(params) };
  return (
    <>
      <ScrollView>
        <View style={styles.backdrop} />
        <Row style={styles.band}>
          <Store size={20} color={whiteColor} />
          <Text style={styles.supplier} numberOfLines={1}>
            {params.supplierName}
          </Text>
        </Row>
        <View style={styles.card}>
          <Text style={styles.title}>拍摄材料总览照片</Text>
          <TouchableOpacity
            style={styles.sample}
            onPress={() => navigate('Preview', delivery)}
            accessibilityRole="button"
          >
            <Camera size={70} strokeWidth={1.25} color={primaryColor} />
            <Text style={styles.link}>点击查看示例图</Text>
          </TouchableOpacity>
          <Text style={styles.line}>您需提供以下供应商送货照片</Text>
          <Text style={styles.line}>车辆前后角度照片、车辆牌照等</Text>
        </View>
      </ScrollView>
      <FooterButton text="开始拍摄" onPress={() => navToTakeReceivingPhotos(delivery)} />
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 140, backgroundColor: primaryColor },
  band: { alignItems: 'center', gap: spaces.s, padding: spaces.m },
  supplier: { flex: 1, fontSize: fontSizes.title, color: whiteColor },
  card: {
    alignItems: 'center',
    gap: spaces.xs,
    marginHorizontal: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 12,
    backgroundColor: whiteColor,
  },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  sample: { alignItems: 'center', gap: spaces.s, padding: spaces.l },
  link: { fontSize: fontSizes.body, color: primaryColor },
  line: { fontSize: fontSizes.body, color: grayTextColor },
});
