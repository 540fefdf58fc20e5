import HeartIcon from 'lucide-react-native/icons/heart';
import MapPinIcon from 'lucide-react-native/icons/map-pin';
import MessageSquareIcon from 'lucide-react-native/icons/message-square';
import ShareIcon from 'lucide-react-native/icons/share-2';
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { dangerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { useCircleActions } from '../CircleContext';
import { BusinessBody } from './BusinessBody';
import { businessOrigins } from './businessOrigins';
import { MomentCommentList } from './MomentCommentList';
import type { MomentPartProps } from './MomentHeader';
import { ProblemBody, RecordBody } from './RecordBody';

/** One moment of the circle, with all that can be done about it. */
export function MomentCard(part: MomentPartProps) {
  const { data, callback } = part;
  const { publisher, content, favor, comment } = data;
  const { onComment, onFavor, onPerson, onShare } = useCircleActions();
  const [, run] = useRunning();
  const place = [content?.projectName, content?.position].filter(Boolean).join('/');
  const toggleFavor = () =>
    run(async () => {
      await onFavor(data);
      callback?.();
    });

  return (
    <View style={styles.card}>
      <TouchableOpacity
        onPress={() => publisher && onPerson(publisher)}
        accessibilityRole="button"
        accessibilityLabel={publisher?.username ?? undefined}
      >
        <Avatar isAvatar src={publisher?.avatar} style={styles.avatar} />
      </TouchableOpacity>
      <View style={styles.body}>
        <MomentBody {...part} />
        <Row style={styles.footer}>
          {content?.projectName ? (
            <Row style={styles.place}>
              <MapPinIcon size={14} color={grayTextColor} />
              <Text numberOfLines={1} ellipsizeMode="middle" style={styles.placeText}>
                {place}
              </Text>
            </Row>
          ) : null}
          <Action icon={HeartIcon} label={favor ? '取消点赞' : '点赞'} isOn={Boolean(favor)} onPress={toggleFavor} />
          <Action icon={ShareIcon} label="分享" onPress={() => onShare(data)} />
          <Action icon={MessageSquareIcon} label="评论" onPress={() => onComment(data)} />
        </Row>
        {comment?.length ? <MomentCommentList data={data} /> : null}
      </View>
    </View>
  );
}

function MomentBody(part: MomentPartProps) {
  const { origin } = part.data;
  if (origin === 'moment' || origin === 'rectification_form') return <ProblemBody {...part} />;
  if (origin === 'construction_log') return <RecordBody {...part} title="发布施工日志" />;
  if (origin === 'inspection') return <RecordBody {...part} title="发布巡检" tag="合格" />;
  if (origin && Object.hasOwn(businessOrigins, origin)) return <BusinessBody {...part} origin={origin} />;
  return <Text>{origin}</Text>;
}

interface ActionProps {
  icon: ComponentType<{ size?: number; color?: string; fill?: string }>;
  label: string;
  isOn?: boolean;
  onPress: () => void;
}

const Action = ({ icon: Icon, label, isOn, onPress }: ActionProps) => (
  <TouchableOpacity style={styles.action} onPress={onPress} accessibilityRole="button" accessibilityLabel={label}>
    <Icon size={20} color={isOn ? dangerColor : grayTextColor} fill={isOn ? dangerColor : 'none'} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: spaces.edge,
    marginBottom: 1,
    padding: spaces.edge,
    backgroundColor: whiteColor,
  },
  avatar: { width: 44, height: 44 },
  body: { flex: 1, gap: spaces.s },
  footer: { alignItems: 'center', justifyContent: 'flex-end', marginRight: -spaces.edge },
  place: { flex: 1, alignItems: 'center', gap: spaces.xs },
  placeText: { flexShrink: 1, fontSize: fontSizes.note, color: grayTextColor },
  action: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
