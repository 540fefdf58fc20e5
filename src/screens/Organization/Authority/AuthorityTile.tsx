import type { Ref } from 'react';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, type View, type ViewStyle } from 'react-native';
import check from '~/assets/ic_select_rightTop.png';
import { Text } from '~/components/text/Text';
import type { AuthorityNode } from '~/services/Organization/authority';
import { AuthorityIconTile, type Tone } from './AuthorityIconTile';

interface AuthorityTileProps {
  ref?: Ref<View>;
  node: AuthorityNode;
  tone: Tone;
  isMarked: boolean;
  /** Without it the tile can't be pressed. */
  onPress?: () => void;
  /** Whether a press shows more, in place of switching the function. */
  isGroup?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A function or a group of functions, with a mark when it is held. */
export function AuthorityTile({ ref, node, tone, isMarked, onPress, isGroup, style }: AuthorityTileProps) {
  return (
    <TouchableOpacity
      ref={ref}
      style={[styles.tile, style]}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={isGroup ? 'button' : 'checkbox'}
      accessibilityState={isGroup ? undefined : { checked: tone === 0, disabled: !onPress }}
      accessibilityLabel={node.name ?? undefined}
    >
      <AuthorityIconTile icon={node.originIcon} type={tone} color={node.background}>
        {isMarked && !node.cannotEdit && <Image source={check} style={styles.mark} />}
      </AuthorityIconTile>
      <Text numberOfLines={2} style={styles.name}>
        {node.name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingVertical: 10 },
  mark: { position: 'absolute', top: -9, right: -9, width: 18, height: 18 },
  name: { width: 75, marginTop: 6, fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
});
