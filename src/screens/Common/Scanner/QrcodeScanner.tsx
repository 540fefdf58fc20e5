import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraApi } from 'react-native-camera-kit';
import { PhoneCamera } from '~/components/media/PhoneCamera';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { uriPrefix } from '~/utils/links';
import { readPageCode } from './readPageCode';

/** How long a code that was refused is not read again. */
const PAUSE = 2000;

/** Reads QR codes: links of the module are opened, those of the service's web pages go to the caller. */
export default function QrcodeScanner({ navigation, route }: ScreenProps<'QrcodeScanner'>) {
  const stores = useStores();
  const camera = useRef<CameraApi>(null);
  const isDone = useRef(false);
  const [refused, setRefused] = useState({ code: '', at: 0 });

  const read = (code: string) => {
    if (isDone.current || (code === refused.code && Date.now() - refused.at < PAUSE)) return;
    const page = readPageCode(code, stores.htmlHost);
    if (code.startsWith(uriPrefix)) {
      isDone.current = true;
      onBack(navigation);
      stores.redirect(code, false, { isFromOutside: true });
    } else if (page) {
      isDone.current = true;
      route.params.onRead?.(page);
      onBack(navigation);
    } else {
      setRefused({ code, at: Date.now() });
      Toast.show('请扫描Vorrim二维码');
    }
  };

  return (
    <View style={styles.page}>
      <PhoneCamera
        ref={camera}
        style={StyleSheet.absoluteFill}
        scanBarcode
        allowedBarcodeTypes={['qr']}
        scanThrottleDelay={300}
        onReadCode={({ nativeEvent }) => read(nativeEvent.codeStringValue)}
      />
      <View style={styles.marker}>
        {corners.map((corner, i) => (
          <View key={i} style={[styles.corner, corner]} />
        ))}
        <View style={styles.below}>
          <Text style={styles.hint}>将二维码放入框内，即可自动扫描</Text>
          {refused.code ? (
            <Text numberOfLines={4} style={styles.refused}>
              {`无法打开：${refused.code}`}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const SIZE = 264;

const corners = [
  { top: 0, left: 0, borderTopWidth: 1, borderLeftWidth: 1 },
  { top: 0, right: 0, borderTopWidth: 1, borderRightWidth: 1 },
  { bottom: 0, left: 0, borderBottomWidth: 1, borderLeftWidth: 1 },
  { bottom: 0, right: 0, borderBottomWidth: 1, borderRightWidth: 1 },
];

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: '#000' },
  marker: {
    width: SIZE,
    height: SIZE,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: whiteColor,
    // Darkens all that lies beside the square.
    boxShadow: '0 0 0 2000px rgba(0, 0, 0, 0.45)',
    pointerEvents: 'none',
  },
  corner: { position: 'absolute', width: 25, height: 25, borderColor: successColor },
  below: { position: 'absolute', top: 270, width: SIZE, alignItems: 'center', gap: spaces.s },
  hint: { fontSize: fontSizes.note, color: whiteColor, opacity: 0.8, textAlign: 'center' },
  refused: { fontSize: fontSizes.note, color: whiteColor, textAlign: 'center' },
});
