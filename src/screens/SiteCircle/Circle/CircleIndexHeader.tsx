import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import TriangleAlertIcon from 'lucide-react-native/icons/triangle-alert';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { PhotoCards, type PhotoCounts } from './PhotoCards';

interface CircleIndexHeaderProps {
  photos?: PhotoCounts;
  /** How many problems wait to be put right. */
  open?: number | null;
  projectId?: string;
}

/** Above the feed: what waits for the person, and the photos. */
export const CircleIndexHeader = observer(function CircleIndexHeader({
  photos,
  open,
  projectId,
}: CircleIndexHeaderProps) {
  const { circleStore } = useStores();
  const unread = circleStore.unRedData.unRedCount ?? 0;
  const filter = { queryType: 'user_all', projectId: projectId || undefined };
  const info = `还有${open}个未整改问题`;
  return (
    <>
      <PhotoCards data={photos} />
      <Line
        icon={MessageCircleIcon}
        color={primaryColor}
        text={unread ? `${unread}条新消息` : '消息'}
        onPress={() => push('CircleMessage')}
      />
      {open ? (
        <Line
          icon={TriangleAlertIcon}
          color={warningColor}
          text={info}
          onPress={() => push('CircleList', { ...filter, info, query: { ...filter, status: 0 } })}
        />
      ) : null}
    </>
  );
});

interface LineProps {
  icon: ComponentType<{ size?: number; color?: string }>;
  color: string;
  text: string;
  onPress: () => void;
}

const Line = ({ icon: Icon, color, text, onPress }: LineProps) => (
  <TouchableOpacity style={styles.line} onPress={onPress} accessibilityRole="button">
    <Icon size={18} color={color} />
    <Text style={styles.text}>{text}</Text>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  line: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    marginTop: spaces.s,
    marginHorizontal: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  text: { flex: 1, fontSize: fontSizes.body, color: normalColor },
});
