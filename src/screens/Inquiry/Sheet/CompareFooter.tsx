import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { EnquiryHintBubble } from './EnquiryHintBubble';
import type { QuoteSelection } from './shared/QuoteSelection';

interface CompareFooterProps {
  quotes: QuoteSelection;
  /** Of the sheet's purchase orders, once they are known. */
  orderCount?: number;
  isStale: boolean;
  onMore: () => void;
  onGenerate: () => void;
}

/** Counts the ticks, so that the screen above it needn't hear of them. */
export const CompareFooter = observer(function CompareFooter(props: CompareFooterProps) {
  const { quotes, orderCount, isStale, onMore, onGenerate } = props;
  const bar = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View ref={bar} onLayout={() => bar.current?.measureInWindow((_, y) => setTop(y))}>
      <TwoButtonBar
        leftText="更多"
        onLeft={onMore}
        rightText={`生成采购单(${quotes.tickCount})`}
        onRight={onGenerate}
        rightProps={{ disabled: isStale, style: styles.main }}
      />
      {orderCount !== undefined && <EnquiryHintBubble isProc={orderCount > 0} top={top} />}
    </View>
  );
});

const styles = StyleSheet.create({ main: { flex: 3, marginHorizontal: 8, borderRadius: 8 } });
