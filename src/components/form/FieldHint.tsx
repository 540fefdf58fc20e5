import { useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import hintIcon from '~/assets/ic_input_hint.png';
import { whiteColor } from '~/theme/colors';
import { PopoverMenu, type PopoverMenuRef } from '../dialogs/PopoverMenu';
import { Text } from '../text/Text';

/** A mark that explains a field when tapped, for a moment. */
export function FieldHint({ text, image = hintIcon }: { text: string; image?: ImageSourcePropType }) {
  const popover = useRef<PopoverMenuRef>(null);
  const [openings, setOpenings] = useState(0);

  useEffect(() => {
    if (!openings) return;
    const timer = setTimeout(() => popover.current?.onClosed(), 3000);
    return () => clearTimeout(timer);
  }, [openings]);

  return (
    <PopoverMenu
      ref={popover}
      black
      placement="top"
      onOpen={() => setOpenings(openings + 1)}
      overlay={<Text style={styles.text}>提示：{text}</Text>}
    >
      <Image source={image} style={styles.icon} accessibilityLabel="提示" />
    </PopoverMenu>
  );
}

const styles = StyleSheet.create({
  icon: { width: 14, height: 14, margin: 7 },
  text: { width: 230, padding: 12, color: whiteColor, lineHeight: 21 },
});
