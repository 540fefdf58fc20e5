import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, TouchableOpacity, type View } from 'react-native';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { Text } from '~/components/text/Text';
import { NAVIGATION_HEIGHT } from '~/navigation/sizes';
import { whiteColor } from '~/theme/colors';
import { getItem, INQUIRY_HELP_NUMS, setItem } from '~/utils/storage';

const TIMES = 5;

/** Tells newcomers, once a visit, that a material can be corrected. The bubble points at `anchor`. */
export function useEditTip(hasTable: boolean, hasBanner: boolean) {
  const anchor = useRef<View>(null);
  const wasOffered = useRef(false);
  const [tip, setTip] = useState<{ top: number; centre: number; closings: number }>();

  useEffect(() => {
    if (!hasTable || wasOffered.current) return;
    const timer = setTimeout(async () => {
      wasOffered.current = true;
      const closings = Number(await getItem(INQUIRY_HELP_NUMS)) || 0;
      if (closings >= TIMES) return;
      anchor.current?.measureInWindow((x, y, width, height) =>
        setTip({
          top: y ? y + height + 5 : (hasBanner ? 80 : 40) + NAVIGATION_HEIGHT,
          centre: x ? x + width / 2 : (Dimensions.get('window').width / 15) * 4 + 150,
          closings,
        }),
      );
    }, 200);
    return () => clearTimeout(timer);
  }, [hasTable, hasBanner]);

  const close = () => {
    if (tip) setItem(INQUIRY_HELP_NUMS, tip.closings + 1);
    setTip(undefined);
  };

  const bubble = tip && (
    <PopoverBubble
      visible
      top={tip.top}
      left={tip.centre - 188}
      width={240}
      arrowsX={180}
      offset={12}
      dismissCallBack={close}
    >
      <TouchableOpacity style={styles.tip} onPress={close} accessibilityRole="button">
        <Text style={styles.text}>材料名和数量可修改</Text>
        <X size={16} color={whiteColor} />
      </TouchableOpacity>
    </PopoverBubble>
  );
  return { anchor, bubble };
}

const styles = StyleSheet.create({
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  text: { fontWeight: 'bold', color: whiteColor },
});
