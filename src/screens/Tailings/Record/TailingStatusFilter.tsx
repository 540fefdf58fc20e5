import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Chip } from '~/components/filter/OptionTags';
import { Text } from '~/components/text/Text';
import { settings } from '~/settings';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const statuses = [
  { type: 0, label: '全部' },
  { type: 1, label: '调入' },
  { type: 2, label: '调出' },
  { type: 3, label: '已撤销' },
] as const;

export type TransferStatus = (typeof statuses)[number];

interface TailingStatusFilterProps {
  visible: boolean;
  /** Of the status in force. */
  type: number;
  onChange: (status: TransferStatus) => void;
  onClose: () => void;
}

/** Lies over a list and lets the person choose the status that both lists show. */
export function TailingStatusFilter({ visible, type, onChange, onClose }: TailingStatusFilterProps) {
  const [isDrawn, setDrawn] = useState(visible);
  const [opening] = useState(() => new Animated.Value(0));
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    const duration = settings.animations ? 250 : 0;
    const turn = Animated.timing(opening, { toValue: visible ? 1 : 0, duration, useNativeDriver: false });
    turn.start(({ finished }) => {
      if (finished && !visible) setDrawn(false);
    });
    return () => turn.stop();
  }, [visible, opening]);

  if (!isDrawn) return null;
  const height = opening.interpolate({ inputRange: [0, 1], outputRange: [0, 120] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: opening, pointerEvents: visible ? 'auto' : 'none' }]}>
      <Pressable style={[StyleSheet.absoluteFill, styles.veil]} onPress={onClose} accessibilityLabel="关闭" />
      <Animated.View style={[styles.panel, { height }]}>
        <Text style={styles.title}>状态</Text>
        <View style={styles.tags}>
          {statuses.map((status) => (
            <Chip
              key={status.type}
              title={status.label}
              isChosen={status.type === type}
              style={[styles.tag, status.type === type && styles.chosen]}
              onPress={() => {
                onChange(status);
                onClose();
              }}
            />
          ))}
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.2)' },
  panel: { overflow: 'hidden', backgroundColor: whiteColor },
  title: { padding: spaces.m, fontSize: fontSizes.body, fontWeight: 'bold' },
  tags: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tag: { width: 74, minHeight: 32, borderWidth: 1, borderColor: 'transparent' },
  chosen: { borderColor: primaryColor, backgroundColor: whiteColor },
});
