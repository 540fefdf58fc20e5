import ApertureIcon from 'lucide-react-native/icons/aperture';
import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import XIcon from 'lucide-react-native/icons/x';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Divider } from '~/components/layout/Dividers';
import { type IconComponent, IconTile } from '~/components/media/IconTile';
import type { LocalFile } from '~/components/media/picking';
import { Text } from '~/components/text/Text';
import { grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { CameraShareTarget } from './shareTargets';

interface CameraSharePanelProps {
  visible: boolean;
  imageData?: LocalFile;
  /** 1 for friends, 2 for the timeline. */
  shareWechat: (kind: 1 | 2) => void;
  shareInList?: readonly CameraShareTarget[];
  shareInApp: (target: CameraShareTarget) => void;
  onCancel: () => void;
}

/** Where a photo can go. */
export function CameraSharePanel({
  visible,
  shareWechat,
  shareInList = [],
  shareInApp,
  onCancel,
}: CameraSharePanelProps) {
  const { width } = useScreenSize();
  const side = (width - 256) / 6;
  return (
    <SheetPopWindow isVisible={visible} notSetOnDismiss dismissCallBack={onCancel} appendViewStyles={styles.sheet}>
      <Text style={styles.title}>发布到Vorrim内应用</Text>
      <View style={[styles.tiles, { paddingHorizontal: side }]}>
        {shareInList.map((target, i) => (
          <TouchableOpacity
            key={target.title}
            style={[styles.tile, (i + 1) % 4 > 0 && { marginRight: (side * 5) / 4 - 0.5 }]}
            onPress={() => shareInApp(target)}
            accessibilityRole="button"
          >
            <IconTile icon={target.source} size={TILE} color={target.color} />
            <Text style={styles.caption}>{target.title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <Divider />
      <Text style={styles.title}>分享至</Text>
      <View style={[styles.tiles, { paddingHorizontal: side, gap: side }]}>
        <WechatButton icon={MessageCircleIcon} text="微信" onPress={() => shareWechat(1)} />
        <WechatButton icon={ApertureIcon} text="朋友圈" onPress={() => shareWechat(2)} />
      </View>
      <TouchableOpacity
        style={styles.close}
        onPress={onCancel}
        accessibilityRole="button"
        accessibilityLabel="关闭面板"
      >
        <XIcon size={22} color={grayColor} />
      </TouchableOpacity>
    </SheetPopWindow>
  );
}

const WechatButton = ({ icon, text, onPress }: { icon: IconComponent; text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.tile} onPress={onPress} accessibilityRole="button">
    <IconTile icon={icon} size={48} color={whiteColor} ground="#2AAE67" />
    <Text style={styles.caption}>{text}</Text>
  </TouchableOpacity>
);

const TILE = 65;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { padding: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: spaces.m },
  tile: { width: TILE, alignItems: 'center', gap: spaces.xs, paddingBottom: spaces.s },
  caption: { fontSize: fontSizes.note, color: normalColor },
  close: {
    position: 'absolute',
    top: spaces.xs,
    right: spaces.xs,
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
