import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ENQUIRY_HINT, ENQUIRY_PURCHASE_HINT, getItem, setItem } from '~/utils/storage';

interface EnquiryHintBubbleProps {
  /** Whether the sheet had purchase orders when it was opened. */
  isProc: boolean;
  /** Where the footer begins. */
  top: number;
}

/** Points at "更多". Each of its two texts shows once on a device. */
export function EnquiryHintBubble({ isProc: hasOrders, top }: EnquiryHintBubbleProps) {
  const [isProc] = useState(hasOrders);
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);

  useEffect(() => {
    const key = isProc ? ENQUIRY_PURCHASE_HINT : ENQUIRY_HINT;
    getItem(key).then((wasShown) => {
      if (wasShown) return;
      setVisible(true);
      setItem(key, true);
    });
  }, [isProc]);

  return (
    <PopoverBubble visible={visible} dismissCallBack={close} top={top} left={spaces.edge} arrowsX={36}>
      <View style={styles.hint}>
        <Text style={styles.text}>
          {isProc ? '点击可查看刚生成的采购单。' : '点击查看询价单、再次询价、录入线下报价。'}
        </Text>
        <TouchableOpacity onPress={close} hitSlop={14} accessibilityRole="button" accessibilityLabel="关闭提示">
          <X size={16} color={whiteColor} />
        </TouchableOpacity>
      </View>
    </PopoverBubble>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, padding: spaces.edge },
  text: { fontSize: fontSizes.note, color: whiteColor },
});
