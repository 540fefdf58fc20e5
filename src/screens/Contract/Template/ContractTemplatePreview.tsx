import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { hostModule } from '~/native/host';
import { isIOS } from '~/native/platform';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PdfPage } from '~/screens/Common/Preview/shared/PdfPage';
import { WebPage } from '~/screens/Common/Preview/shared/WebPage';
import { whiteColor } from '~/theme/colors';
import { previewAddress } from './previewAddress';

export default function ContractTemplatePreview({ route }: ScreenProps<'ContractTemplatePreview'>) {
  const { template } = route.params;
  const url = template.fileUrl ?? '';
  return (
    <View style={styles.page}>
      {isIOS() ? (
        <PdfPage url={url} title={template.fileName ?? undefined} />
      ) : (
        <WebPage url={url && previewAddress(url)} />
      )}
      <SafeAreaView edges={['bottom']} style={styles.floating}>
        <Button
          block
          rounded
          style={styles.button}
          onPress={() => hostModule('ReactShareModule')?.navigateToShareFile?.(template)}
        >
          分享到微信进行签署
        </Button>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  floating: { position: 'absolute', bottom: 24, alignSelf: 'center', width: '66%' },
  button: { height: 44 },
});
