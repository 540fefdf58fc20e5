import MaximizeIcon from 'lucide-react-native/icons/maximize';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { LoadingOverlay } from '~/components/states/LoadingOverlay';
import { Text } from '~/components/text/Text';
import { primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { Statistics } from './Statistics';
import type { useBoard } from './useBoard';

interface BoardPageProps {
  board: ReturnType<typeof useBoard>;
  /** Full screen has the profit in its header. */
  hasProfitInFullScreen?: boolean;
  /** What stands above the statistics on an upright phone. */
  children: ReactNode;
}

/** A board: its own sections above the statistics, which alone fill a phone on its side. */
export function BoardPage({ board, hasProfitInFullScreen = false, children }: BoardPageProps) {
  const { statistics, isFullScreen, isTurning, enterFullScreen } = board;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <ScrollView style={[styles.card, isFullScreen && styles.square]}>
        {!isFullScreen && (
          <>
            {children}
            <BoardHeading title="经营统计">
              <TouchableOpacity style={styles.action} onPress={enterFullScreen} accessibilityRole="button">
                <MaximizeIcon size={16} color={primaryColor} />
                <Text style={styles.blue}>全屏</Text>
              </TouchableOpacity>
            </BoardHeading>
          </>
        )}
        {!isTurning && <Statistics load={statistics} hasProfit={!isFullScreen || hasProfitInFullScreen} />}
      </ScrollView>
      <LoadingOverlay loading={isTurning} />
    </View>
  );
}

interface BoardHeadingProps {
  title: string;
  /** After the title. */
  count?: number | string | null;
  /** Opens the whole list. */
  onMore?: () => void;
  children?: ReactNode;
}

export const BoardHeading = ({ title, count, onMore, children }: BoardHeadingProps) => (
  <Row style={styles.heading}>
    <Text style={styles.title} accessibilityRole="header">
      {title}
      <Text style={[styles.title, styles.blue]}>{count}</Text>
    </Text>
    {onMore && (
      <TouchableOpacity
        style={styles.action}
        onPress={onMore}
        accessibilityRole="button"
        accessibilityLabel={`更多${title}`}
      >
        <Text style={styles.blue}>更多</Text>
        <Chevron color={primaryColor} />
      </TouchableOpacity>
    )}
    {children}
  </Row>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryColor },
  card: { flex: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: whiteColor },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  heading: { minHeight: 48, alignItems: 'center', justifyContent: 'space-between', paddingLeft: 12 },
  title: { fontSize: 17, fontWeight: 'bold' },
  blue: { color: primaryColor },
  action: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
});
