import Calculator from 'lucide-react-native/icons/calculator';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Link from 'lucide-react-native/icons/link';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { ThinLine } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { MaterialBoardData } from '~/services/Material/materialBoard';
import { grayTextColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { exceeds } from '~/utils/amounts';
import { getPointTexts } from './shared/figures';

/** The board's three counts and its abnormal materials, each leading to its list. */
export function SummaryCard({ data }: { data: MaterialBoardData }) {
  const texts = getPointTexts(data);
  const entries = [
    ['预算材料数', Calculator, data.budgetCount, () => navigate('MaterialBudget', { pointText: texts.budget })],
    [
      '实际采购材料数',
      ShoppingCart,
      data.procurementCount,
      () => navigate('MaterialPurchased', { pointText: texts.purchase }),
    ],
    ['预算外待关联', Link, data.stayCorrelate, () => navigate('MaterialBudgetOuter', { pointText: texts.outer })],
  ] as const;
  const exceptions = [
    { before: '异常材料 ', count: data.exceedsUnitPriceAndCount, exceptionType: 4 },
    { before: '，其中超量 ', count: data.exceedsBudgetCount, exceptionType: 2 },
    { before: '，超价', count: data.exceedsBudgetUnitPrice, exceptionType: 3, after: '。' },
  ];

  return (
    <View style={styles.card}>
      <Shade />
      <Row>
        {entries.map(([title, Icon, count, open]) => (
          <TouchableOpacity key={title} style={styles.entry} onPress={open} accessibilityRole="button">
            <Row style={styles.heading}>
              <Icon size={14} color={primaryColor} />
              <Text style={styles.title}>{title}</Text>
            </Row>
            <Text style={styles.count} numberOfLines={1} adjustsFontSizeToFit>
              {count ?? 0}
            </Text>
          </TouchableOpacity>
        ))}
      </Row>
      {exceeds(data.exceedsUnitPriceAndCount, 0) && (
        <>
          <ThinLine />
          <Row style={styles.exceptions}>
            <CircleAlert size={16} color={warningColor} style={styles.hint} />
            {exceptions.map(({ before, count, after, exceptionType }) => (
              <TouchableOpacity
                key={exceptionType}
                style={styles.exception}
                onPress={() => navigate('MaterialPurchased', { pointText: texts.purchase, exceptionType })}
                accessibilityRole="button"
              >
                <Text style={styles.title}>
                  {before}
                  <Text style={styles.strong}>{count ?? 0}种</Text>
                  {after}
                </Text>
              </TouchableOpacity>
            ))}
          </Row>
        </>
      )}
    </View>
  );
}

const Shade = () => (
  <View style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id="summaryShade" x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor={whiteColor} />
          <Stop offset="1" stopColor="#E6F0FF" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#summaryShade)" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: whiteColor },
  entry: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spaces.m,
    paddingHorizontal: 2,
    gap: spaces.s,
  },
  heading: { alignItems: 'center', gap: spaces.xs },
  title: { flexShrink: 1, fontSize: fontSizes.note, color: grayTextColor },
  count: { fontFamily: DINProBoldFont, fontSize: 28, lineHeight: 34, color: primaryColor },
  exceptions: { flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: spaces.edge },
  hint: { marginRight: spaces.xs },
  exception: { minHeight: touchSize, justifyContent: 'center' },
  strong: { fontSize: fontSizes.body, fontWeight: 'bold', color: primaryColor },
});
