import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BorderedFrame, SideBorderFrame } from '~/components/layout/Frames';
import { ImageGrid } from '~/components/media/ImageGrid';
import { Text } from '~/components/text/Text';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { RectificationForm } from '~/services/Safety/rectify';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getLabelInfo } from './orderStatus';
import { RectifyTimeline } from './RectifyTimeline';

interface RectificationSheetProps {
  dataSource: Partial<RectificationForm>;
  /** Inside an approval no link leads to another one. */
  isFromApprovalDetail?: boolean;
}

/** A rectification order as the paper form looks, with what has happened to it. */
export function RectificationSheet({ dataSource: order, isFromApprovalDetail }: RectificationSheetProps) {
  const inspectors = (order.inspectors ?? []).flatMap((one) => one?.orgName || one?.userName || []);
  const { statusBackgroundColor } = getLabelInfo(order.status);
  return (
    <View style={styles.card}>
      <BorderedFrame style={styles.frame}>
        <SideBorderFrame bottom style={styles.titleRow}>
          <Text style={styles.title}>问题整改单</Text>
          {order.statusText ? (
            <SheetCornerTag text={order.statusText} color={statusBackgroundColor} isDark={order.status !== 2} />
          ) : null}
        </SideBorderFrame>
        <Cell label="项目名称:" value={order.projectName} isOneLine />
        <Cell label="施工部位:" value={order.position} isOneLine />
        <Cell label="巡视人:" value={inspectors.join(',') || '/'} />
        <Pair>
          <Cell label="检查人:" value={order.proposerName} />
          <Cell label="检查时间:" value={order.date} />
        </Pair>
        <Pair>
          <Cell label="整改人:" value={order.rectifierName} />
          <Cell label="整改时间:" value={order.expiryDate}>
            {order.isOverdue !== 0 && <Text style={styles.overdue}>已逾期</Text>}
          </Cell>
        </Pair>
      </BorderedFrame>
      <View style={styles.problem}>
        <Line label="问题类型：" value={order.typeText || '-'} />
        <Line label="问题描述：" value={order.problemDesc || '无'} />
        <ImageGrid imageUrls={addressesOf(order.photos)} />
      </View>
      <View style={styles.divider} />
      <Text style={styles.heading}>整改详情</Text>
      {order.message?.length ? (
        <RectifyTimeline list={order.message} isFromApprovalDetail={isFromApprovalDetail} />
      ) : (
        <Text style={styles.waiting}>等待回复</Text>
      )}
    </View>
  );
}

interface CellProps {
  label: string;
  value?: string | null;
  /** A long name keeps its end, which tells buildings apart. */
  isOneLine?: boolean;
  children?: ReactNode;
}

const Cell = ({ label, value, isOneLine, children }: CellProps) => (
  <SideBorderFrame bottom style={styles.cell}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.value}>
      <Text style={styles.valueText} {...(isOneLine && { numberOfLines: 1, ellipsizeMode: 'head' })}>
        {value || '-'}
      </Text>
      {children}
    </View>
  </SideBorderFrame>
);

const Pair = ({ children: [left, right] }: { children: [ReactNode, ReactNode] }) => (
  <View style={styles.pair}>
    <SideBorderFrame right style={styles.left}>
      {left}
    </SideBorderFrame>
    <View style={styles.right}>{right}</View>
  </View>
);

const Line = ({ label, value }: { label: string; value: string }) => (
  <Text style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    {value}
  </Text>
);

const SheetCornerTag = ({ text, color = '#EF8839FF', isDark }: { text: string; color?: string; isDark: boolean }) => (
  <View style={[styles.tag, { backgroundColor: color }]}>
    <Text style={[styles.tagText, !isDark && { color: grayTextColor }]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { margin: spaces.edge, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  // The rows draw the lines under them.
  frame: { borderBottomWidth: 0 },
  titleRow: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  tag: {
    position: 'absolute',
    right: 9,
    width: 50,
    height: 22,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tagText: { fontSize: fontSizes.small, fontWeight: 'bold', color: whiteColor },
  cell: { flexGrow: 1, flexDirection: 'row', padding: spaces.s, gap: spaces.xs },
  label: { fontSize: fontSizes.note, lineHeight: 20, color: grayTextColor },
  value: { flex: 1 },
  valueText: { fontSize: fontSizes.note, lineHeight: 20, fontWeight: 'bold' },
  pair: { flexDirection: 'row' },
  left: { flex: 4 },
  right: { flex: 5 },
  overdue: { fontSize: fontSizes.small, fontWeight: 'bold', color: '#FF1C1CFF' },
  problem: { paddingVertical: spaces.edge, gap: spaces.s },
  line: { fontSize: fontSizes.body, lineHeight: 22 },
  divider: { height: 1, backgroundColor: '#666666FF' },
  heading: { paddingVertical: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  waiting: {
    paddingVertical: spaces.l,
    fontSize: fontSizes.body,
    textAlign: 'center',
    color: grayTextColor,
    borderRadius: 4,
    backgroundColor: dividerColor,
  },
});
