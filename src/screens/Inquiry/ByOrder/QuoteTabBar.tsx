import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { type TabBarProps, UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { Text } from '~/components/text/Text';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface QuoteTabBarProps extends TabBarProps {
  /** Points from below at the tab in which the chosen suppliers wait. */
  hasHint: boolean;
  onCloseHint: () => void;
}

export function QuoteTabBar({ hasHint, onCloseHint, ...tabs }: QuoteTabBarProps) {
  const bar = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  return (
    <View ref={bar} onLayout={() => bar.current?.measureInWindow((_, y, __, height) => setBottom(y + height))}>
      <UnderlineTabBar {...tabs} underlineWidth={35} underlineStyle={styles.underline} containerStyle={styles.bar} />
      <SupplierTabHint visible={hasHint} top={bottom} onClose={onCloseHint} />
    </View>
  );
}

export function TabHeading({ lines, isActive, count }: { lines: [string, string]; isActive: boolean; count?: number }) {
  const color = { color: isActive ? primaryColor : grayTextColor };
  return (
    <View style={styles.heading}>
      <Text style={[styles.line, color]}>
        {lines[0]}
        {count ? (
          <Text style={[styles.count, color]}>
            （<Text style={[styles.count, styles.red]}>{count}</Text>家）
          </Text>
        ) : null}
      </Text>
      <Text style={[styles.line, color]}>{lines[1]}</Text>
    </View>
  );
}

const SupplierTabHint = ({ visible, top, onClose }: { visible: boolean; top: number; onClose: () => void }) => (
  <PopoverBubble visible={visible} dismissCallBack={onClose} top={top} right={22} arrowsX={40}>
    <Text style={styles.hint}>在这里发起审批</Text>
  </PopoverBubble>
);

const styles = StyleSheet.create({
  bar: { height: 75 },
  underline: { height: 4, borderRadius: 2 },
  heading: { alignItems: 'center', gap: 2 },
  line: { fontSize: fontSizes.body, fontWeight: '500' },
  count: { fontSize: fontSizes.small },
  red: { color: dangerColor },
  hint: { padding: spaces.s, fontSize: fontSizes.note, color: whiteColor },
});
