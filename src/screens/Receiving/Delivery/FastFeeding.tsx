import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useSaving } from '~/components/hooks/useSaving';
import { SectionGap } from '~/components/layout/Dividers';
import { ImageGrid } from '~/components/media/ImageGrid';
import { Text } from '~/components/text/Text';
import { navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { confirmLeaving } from '~/screens/Receiving/shared/confirmLeaving';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { ReceivedSupplier } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { grayColor, noteColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { DeliveryPhotoHelper } from './DeliveryPhotoHelper';

const toRecords = (urls: string[]) =>
  urls.map((url, index) => ({ url, name: `图片${index + 1}.png`, uploadTime: Date.now() + 1 }));

/** Registers a delivery by its supplier and the photos of its delivery notes alone. */
export default function FastFeeding({ route: { key, params } }: ScreenProps<'FastFeeding'>) {
  const { receivingMaterialStore } = useStores();
  const project = useFormProject(params);
  const save = useSaving();
  const [supplier, setSupplier] = useState<ReceivedSupplier>({});
  const [deliverImages, setPlain] = useState<UploadedFile[]>([]);
  const [deliverWatermarkImages, setWatermarked] = useState<UploadedFile[]>([]);
  const askToLeave = () => confirmLeaving(deliverImages.length > 0);
  useLeaveGuard(askToLeave);
  useHeaderButton('切换完整版', async () => {
    await askToLeave();
    replaceScreen(key, 'ReceiveMaterial', project);
  });

  const chooseSupplier = () =>
    navigate('SelectSupplierList', {
      supplierType: MATERIAL_SUPPLIER,
      projectId: project.projectId,
      onSelect: ({ supplierId, supplierName }) => setSupplier({ supplierId, supplierName }),
    });
  const takePhoto = () => {
    DeliveryPhotoHelper.takeNewPhotos((plain, watermarked) => {
      setPlain((before) => [...before, ...toRecords(plain)]);
      setWatermarked((before) => [...before, ...toRecords(watermarked)]);
    });
  };
  const register = () =>
    save({
      send: () =>
        receivingMaterialStore.fetchRegisterReceipt({
          ...project,
          ...supplier,
          deliverImages,
          deliverWatermarkImages,
        }),
    });

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" />
      <SectionGap />
      <Text style={styles.step}>第一步：选择供应商</Text>
      <TouchableOpacity style={styles.selector} onPress={chooseSupplier} accessibilityRole="button">
        <Text style={[styles.choice, !supplier.supplierName && styles.placeholder]} numberOfLines={2}>
          {supplier.supplierName || '请选择'}
        </Text>
        <ChevronDown size={20} color={grayColor} />
      </TouchableOpacity>
      <SectionGap />
      <Text style={styles.step}>第二步：拍摄送货单照片</Text>
      <ScrollView contentContainerStyle={styles.photos}>
        {!deliverWatermarkImages.length && <Text style={styles.hint}>暂无送货单照片，请拍摄上传</Text>}
        <ImageGrid imageNumber={2} imageUrls={deliverWatermarkImages.map(({ url }) => url)} />
      </ScrollView>
      <TouchableOpacity style={styles.camera} onPress={takePhoto} accessibilityRole="button" accessibilityLabel="拍照">
        <Camera size={44} color={whiteColor} />
      </TouchableOpacity>
      <FooterButton text="确定收料" disabled={!supplier.supplierName || !deliverImages.length} onPress={register} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  step: { padding: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold' },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: spaces.m,
    marginBottom: spaces.m,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: grayColor,
    borderRadius: 8,
  },
  choice: { flex: 1, fontSize: fontSizes.body },
  placeholder: { color: placeholderTextColor },
  photos: { paddingHorizontal: spaces.m },
  hint: { fontSize: fontSizes.body, color: noteColor },
  camera: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 107,
    height: 107,
    marginTop: spaces.edge,
    borderRadius: 54,
    backgroundColor: primaryColor,
  },
});
