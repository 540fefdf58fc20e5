import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { dangerColor, noteColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PersonStepProps {
  avatar?: string | null;
  name?: string | null;
  isFaint?: boolean;
  /** 1 marks the picture as passed, 2 as rejected. */
  badge?: number | null;
  state?: string | null;
  stateColor?: string;
  time?: string | null;
  /** What the person wrote. */
  words?: string | null;
  children?: ReactNode;
}

/** What one person did in a step of a timeline. */
export const PersonStep = ({
  avatar,
  name,
  isFaint,
  badge,
  state,
  stateColor,
  time,
  words,
  children,
}: PersonStepProps) => (
  <View style={styles.step}>
    <View style={styles.line}>
      <View>
        <Avatar isAvatar small src={avatar} />
        <View style={styles.badge}>
          {badge === 1 && <CircleCheck size={16} color={whiteColor} fill={successColor} />}
          {badge === 2 && <CircleX size={16} color={whiteColor} fill={dangerColor} />}
        </View>
      </View>
      <Text numberOfLines={2} style={[styles.name, isFaint && styles.faint]}>
        {name}
      </Text>
      <View style={styles.outcome}>
        {state ? <Text style={[styles.state, stateColor ? { color: stateColor } : null]}>{state}</Text> : null}
        {time ? <Text style={styles.time}>{time}</Text> : null}
      </View>
    </View>
    {words ? (
      <GreyBox>
        <Text style={styles.words}>{words}</Text>
      </GreyBox>
    ) : null}
    {children}
  </View>
);

export const GreyBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

const styles = StyleSheet.create({
  step: { marginTop: spaces.s, gap: spaces.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.edge },
  badge: { position: 'absolute', right: -5, bottom: -4 },
  name: { flex: 1, fontSize: fontSizes.body },
  faint: { color: noteColor },
  outcome: { maxWidth: '55%', alignItems: 'flex-end', gap: 2 },
  state: { fontSize: fontSizes.note },
  time: { fontSize: fontSizes.small, color: noteColor },
  box: { paddingVertical: spaces.s, paddingHorizontal: spaces.edge, borderRadius: 4, backgroundColor: '#F5F6F8' },
  words: { fontSize: 14, lineHeight: 20 },
});
