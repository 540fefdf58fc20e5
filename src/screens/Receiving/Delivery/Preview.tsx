import Info from 'lucide-react-native/icons/info';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { samplePhotos } from '~/screens/Receiving/shared/ApproachPhotoGuide';
import { grayTextColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { navToTakeReceivingPhotos } from './deliveryCamera';

/** Samples of the photos to take of a delivery. */
export default function Preview({ route: { params } }: ScreenProps<'Preview'>) {
  const delivery = { ...params, ...useFormProject(params) };
  const width = useScreenSize().width - 70;
  const size = { width, height: (width * 178) / 305 };
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Row style={[styles.tip, { width }]}>
          <Info size={13} color={warningColor} style={styles.icon} />
          <Text style={styles.text}>如果一次收料有多车货物的情况，则每台车的货物及车身都需拍照上传…</Text>
        </Row>
        {samplePhotos.map(({ picture, title }) => (
          <Image key={title} source={picture} style={size} accessibilityLabel={title} />
        ))}
      </ScrollView>
      <FooterButton text="开始拍摄" onPress={() => navToTakeReceivingPhotos(delivery)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  content: { alignItems: 'center', gap: 15, paddingVertical: spaces.s },
  tip: { gap: spaces.xs },
  icon: { marginTop: 3 },
  text: { flex: 1, fontSize: fontSizes.note, lineHeight: 19, color: grayTextColor },
});
