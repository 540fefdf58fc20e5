import ScanText from 'lucide-react-native/icons/scan-text';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { takeSingleImage } from '~/components/media/picking';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { InvoiceStepHeader } from './InvoiceStepHeader';
import { SpinnerOverlay } from './shared/SpinnerOverlay';

/** How long the person sees which picture is going to be read. */
const SHOWN_FOR = 2000;

/** The first step of a registration: getting the photo. */
export function InvoiceUploadPanel({ onTakePictured }: { onTakePictured: (file: UploadedFile) => void }) {
  const [file, setFile] = useState<UploadedFile>();
  const [, run] = useRunning();
  const handOver = useStable(onTakePictured);

  useEffect(() => {
    if (!file) return;
    const timer = setTimeout(() => handOver(file), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [file, handOver]);

  return (
    <View style={styles.page}>
      <InvoiceStepHeader />
      <View style={styles.box}>
        {file ? (
          <>
            <Image source={{ uri: file.url }} style={StyleSheet.absoluteFill} />
            <SpinnerOverlay msg="发票识别中" />
          </>
        ) : (
          <>
            <ScanText size={56} strokeWidth={1.25} color={primaryColor} />
            <Text style={styles.hint}>上传发票，即可智能识别</Text>
            <Button rounded style={styles.button} onPress={() => run(async () => setFile(await takeSingleImage()))}>
              上传发票
            </Button>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  box: {
    height: 240,
    margin: spaces.edge,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.m,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: primaryColor,
    backgroundColor: '#F5F9FF',
  },
  hint: { fontSize: fontSizes.body, color: grayTextColor },
  button: { width: 180, alignSelf: 'center' },
});
