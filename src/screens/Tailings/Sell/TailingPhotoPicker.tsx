import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import cameraTile from '~/assets/ic_picker_add.png';
import type { FieldComponentProps } from '~/components/form/types';
import { useLateChange } from '~/components/hooks/useLateChange';
import { useRunning } from '~/components/hooks/useRunning';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { DeletableTile } from '~/components/media/DeletableTile';
import { chooseImage, mayPick, uploadApprovalImages } from '~/components/media/picking';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { MAX_PHOTOS } from './tailingRules';

const TILE = 50;

/** The addresses of a tailing's photos, which are uploaded as they are taken. */
export function TailingPhotoPicker({ value, onChange }: FieldComponentProps<readonly string[] | null>) {
  const { loading } = useStores();
  const [, run] = useRunning();
  const change = useLateChange(value ?? [], (photos) => onChange?.(photos));
  const photos = value ?? [];

  const add = async () => {
    const asking = mayPick();
    loading.setFullLoading(asking);
    if (!(await asking)) return;
    const free = MAX_PHOTOS - photos.length;
    const picked = await chooseImage({ multiMax: free, hasWatermark: false, hasFile: false }).catch(() => []);
    if (!picked.length) return;
    const urls = await uploadApprovalImages(picked, '图片上传失败，请重新上传');
    if (urls) change((now) => [...now, ...urls].slice(0, MAX_PHOTOS));
  };

  return (
    <View style={styles.field}>
      <AccentSectionHeader
        label="上传照片"
        isBottomBorder={false}
        right={<Text style={styles.count}>{`${photos.length}/${MAX_PHOTOS}`}</Text>}
      />
      <View style={styles.tiles}>
        {photos.map((url, index) => (
          <DeletableTile
            key={`${index}-${url}`}
            src={url}
            size={TILE}
            onPress={() => handlePreviewImage(photos, index)}
            onDelete={() => change((now) => now.filter((_, position) => position !== index))}
          />
        ))}
        {photos.length < MAX_PHOTOS && (
          <TouchableOpacity onPress={() => void run(add)} accessibilityRole="button" accessibilityLabel="添加照片">
            <Image source={cameraTile} style={styles.camera} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The heading brings the space at the sides that the form's card has already.
  field: { marginHorizontal: -spaces.edge },
  count: { fontSize: fontSizes.note, color: grayTextColor },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spaces.m,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    paddingBottom: spaces.m,
  },
  camera: { width: TILE, height: TILE },
});
