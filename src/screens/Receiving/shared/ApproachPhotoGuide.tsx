import Info from 'lucide-react-native/icons/info';
import { Image, StyleSheet, View } from 'react-native';
import back from '~/assets/receiving/lorry_back.png';
import cargo from '~/assets/receiving/lorry_cargo.png';
import front from '~/assets/receiving/lorry_front.png';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const samplePhotos = [
  { picture: front, title: '车辆正面照', hint: '(车牌需清晰可见)' },
  { picture: back, title: '车辆背面照', hint: '(车牌需清晰可见)' },
  { picture: cargo, title: '货物总览照', hint: '(全部货物)' },
];

/** How the lorry of a delivery is to be photographed. */
export const ApproachPhotoGuide = () => (
  <View style={styles.guide}>
    <Text style={styles.request}>请按示例图拍摄车辆与货物照片</Text>
    <Row style={styles.line}>
      <Info size={14} color={dangerColor} />
      <Text style={styles.warning}>有多车货物时，每台车都需拍摄</Text>
    </Row>
    <Row style={styles.line}>
      <View style={styles.rule} />
      <Text style={styles.hint}>正确示例图</Text>
      <View style={styles.rule} />
    </Row>
    <Row style={styles.line}>
      {samplePhotos.map(({ picture, title, hint }) => (
        <View key={title} style={styles.sample}>
          <View style={styles.frame}>
            <Image source={picture} style={styles.picture} />
          </View>
          <Text>{title}</Text>
          <Text style={styles.hint}>{hint}</Text>
        </View>
      ))}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  guide: { alignSelf: 'stretch', gap: spaces.edge, padding: spaces.edge },
  request: { textAlign: 'center', fontSize: fontSizes.body, fontWeight: 'bold' },
  line: { alignItems: 'center', justifyContent: 'center', gap: spaces.s },
  warning: { fontSize: fontSizes.note, color: dangerColor },
  rule: { flex: 1, height: 1, backgroundColor: dividerColor },
  sample: { flex: 1, alignItems: 'center', gap: spaces.xs },
  frame: { alignSelf: 'stretch', aspectRatio: 610 / 356 },
  picture: { width: '100%', height: '100%', borderRadius: 4 },
  hint: { fontSize: fontSizes.small, color: noteColor },
});
