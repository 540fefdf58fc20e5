import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { primaryColor } from '~/theme/colors';

/** 0 all is held, 1 some of a group, 2 nothing. */
export type Tone = 0 | 1 | 2;

interface AuthorityIconTileProps {
  icon?: string | null;
  type: Tone;
  /** A number sign and six digits. */
  color?: string | null;
  children?: ReactNode;
}

/** The picture of a function on a square that tells by its colour how much is held. */
export function AuthorityIconTile({ icon, type, color: tint, children }: AuthorityIconTileProps) {
  const color = tint || primaryColor;
  const faded = `${color}55`;
  const first = type === 0 ? color : faded;
  const second = type === 2 ? faded : color;
  const halves = `linear-gradient(to bottom right, ${first} 50%, ${second} 50%)`;
  return (
    <View style={[styles.square, { ...{ experimental_backgroundImage: halves, backgroundImage: halves } }]}>
      {icon ? <Image source={{ uri: icon }} style={styles.picture} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: 44, height: 44, borderRadius: 8 },
  picture: { width: 44, height: 44 },
});
