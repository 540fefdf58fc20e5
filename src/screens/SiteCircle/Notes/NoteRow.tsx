import ShareIcon from 'lucide-react-native/icons/share-2';
import TriangleAlertIcon from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import type { IconComponent } from '~/components/media/IconTile';
import { ImageView } from '~/components/media/ImageView';
import { Text } from '~/components/text/Text';
import { navigate, push } from '~/navigation/navigate';
import type { NotepadEntry } from '~/services/SiteCircle/notepad';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';

/** A note in the list, and what can be made of it. */
export function NoteRow({ note, onDeleted }: { note: NotepadEntry; onDeleted: () => void }) {
  const root = useStores();
  const { recordThingsStore } = root;
  const { id, localContent, localPhotos, completeDate, recordTime } = note;
  const [, run] = useRunning();
  const remove = () =>
    run(async () => {
      await confirm('确认删除当前事情么？', '提示', { isDanger: true });
      await recordThingsStore.deleteNotePade(id);
      onDeleted();
    });
  const share = () =>
    push('CirclePublish', { data: { id, content: localContent, photos: localPhotos }, isShare: true });
  const rectify = () =>
    navigate('RectifyProjectCreate', {
      isSelectProject: !root.checkPersonalProject() || undefined,
      syncData: { id, problemDesc: localContent ?? undefined, photos: localPhotos, expiryDate: completeDate },
    });

  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.body}
        onPress={() => push('RecordThingsDetail', { id })}
        accessibilityRole="button"
      >
        {localContent ? (
          <Text numberOfLines={2} style={styles.content}>
            {localContent}
          </Text>
        ) : null}
        <ImageView imageUrls={localPhotos} imageSpace={10} />
        <Text style={styles.note}>{`${recordTime ?? ''} 创建`}</Text>
      </TouchableOpacity>
      <View style={styles.actions}>
        <Action text="编辑" onPress={() => push('RecordThingsEdit', { id })} />
        <View style={styles.rule} />
        <Action text="删除" onPress={remove} />
        <View style={styles.fill} />
        <Action icon={ShareIcon} text="分享工地圈" onPress={share} />
        <Action icon={TriangleAlertIcon} text="发布整改单" onPress={rectify} />
      </View>
    </View>
  );
}

const Action = ({ icon: Icon, text, onPress }: { icon?: IconComponent; text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.action} onPress={onPress} accessibilityRole="button">
    {Icon && <Icon size={16} color={primaryColor} />}
    <Text style={[styles.actionText, Icon && styles.blue]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { marginBottom: spaces.s, backgroundColor: whiteColor },
  body: { gap: spaces.s, padding: spaces.edge },
  content: { fontSize: fontSizes.title, color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  action: {
    minWidth: touchSize,
    height: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.xs,
  },
  actionText: { fontSize: fontSizes.note, color: grayTextColor },
  blue: { color: primaryColor },
  rule: { width: 1, height: 12, backgroundColor: dividerColor },
  fill: { flex: 1 },
});
