import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { handlePreviewImage } from '~/components/media/previews';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The photo that the invoice below is held against. */
export function InvoicePhotoCard({ url, onTakeMore }: { url: string; onTakeMore?: () => void }) {
  if (!url) return null;
  return (
    <View style={styles.card}>
      <TouchableOpacity
        onPress={() => handlePreviewImage([url])}
        accessibilityRole="imagebutton"
        accessibilityLabel="查看发票照片"
      >
        <Image source={{ uri: url }} resizeMode="contain" style={styles.photo} />
      </TouchableOpacity>
      {onTakeMore && (
        <Button rounded bordered onPress={onTakeMore} style={styles.more}>
          继续拍照
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: spaces.edge,
    marginBottom: 0,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: newBackgroundColor,
  },
  photo: { height: 170 },
  more: { position: 'absolute', right: spaces.s, bottom: spaces.s, minHeight: 36, backgroundColor: whiteColor },
});
