import InfoIcon from 'lucide-react-native/icons/info';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { InfoPopover } from '~/screens/DataCenter/shared/InfoPopover';
import { dividerColor, grayColor, grayTextColor, noteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';

type Figure = number | string | null | undefined;
type Explained = { label: string; value?: string | number | null }[];

const write = (figure: Figure, isFormat?: boolean) =>
  isFormat ? formatNumber(figure, '0,0.00', '-') : (figure ?? '-');

interface FundsEquationProps {
  total: Figure;
  totalTitle: string;
  list: readonly { title: string; funds: Figure; operator?: string }[];
  isFormat?: boolean;
  hintText: string;
}

/** A total, and the chain of amounts that it equals, each in a line of its own. */
export const FundsEquation = ({ total, totalTitle, list, isFormat, hintText }: FundsEquationProps) => (
  <View style={styles.equation}>
    {[{ title: totalTitle, funds: total }, ...list].map(({ title, funds, operator }, i) => (
      <Row key={title} style={styles.term}>
        <Text style={styles.sign}>{i === 1 ? '=' : operator}</Text>
        <Text style={styles.caption}>{title}</Text>
        <Text style={[styles.amount, styles.atEnd]}>{write(funds, isFormat)}</Text>
      </Row>
    ))}
    <Text style={styles.hint}>{hintText}</Text>
  </View>
);

interface OwedFiguresRowProps {
  list: readonly { title: string; funds: Figure; actions?: Explained }[];
  isFormat?: boolean;
}

export const OwedFiguresRow = ({ list, isFormat }: OwedFiguresRowProps) => (
  <Row style={styles.owed}>
    {list.map(({ title, funds, actions }, i) => (
      <View key={title} style={[styles.column, i > 0 && styles.parted]}>
        <Row style={styles.explained}>
          <Text style={styles.caption}>{title}</Text>
          {actions?.length ? <Info actions={actions} /> : null}
        </Row>
        <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
          {write(funds, isFormat)}
        </Text>
      </View>
    ))}
  </Row>
);

export const Info = ({ actions }: { actions: Explained }) => (
  <InfoPopover actions={actions}>
    <InfoIcon size={14} color={grayColor} accessibilityLabel="说明" />
  </InfoPopover>
);

export const ColorLegend = ({ list }: { list: readonly { name: string; color: string }[] }) => (
  <Row style={styles.legend}>
    {list.map(({ name, color }, i) => (
      <Row key={i} style={styles.explained}>
        <View style={[styles.mark, { backgroundColor: color }]} />
        <Text style={styles.caption}>{name}</Text>
      </Row>
    ))}
  </Row>
);

interface SectionProps {
  title: string;
  /** Opens the whole list. */
  onMore?: () => void;
  children: ReactNode;
}

export const Section = ({ title, onMore, children }: SectionProps) => (
  <>
    <Row style={styles.heading}>
      <Text style={styles.sectionTitle} accessibilityRole="header">
        {title}
      </Text>
      {onMore && (
        <TouchableOpacity
          style={styles.more}
          onPress={onMore}
          accessibilityRole="button"
          accessibilityLabel={`查看更多${title}`}
        >
          <Text style={styles.caption}>查看更多</Text>
          <Chevron />
        </TouchableOpacity>
      )}
    </Row>
    <View style={styles.card}>{children}</View>
  </>
);

export const SubTitle = ({ title, unit }: { title: string; unit?: string }) => (
  <Row style={styles.subTitle}>
    <Text style={styles.bold}>{title}</Text>
    {unit && <Text style={styles.caption}>{unit}</Text>}
  </Row>
);

const styles = StyleSheet.create({
  equation: { gap: 4, padding: 16 },
  term: { alignItems: 'center' },
  sign: { width: 20, fontSize: 18, fontWeight: 'bold', color: grayTextColor },
  caption: { fontSize: 13, lineHeight: 18, color: grayTextColor },
  amount: { fontSize: 18, lineHeight: 26, fontWeight: 'bold' },
  atEnd: { flex: 1, textAlign: 'right' },
  hint: { fontSize: 12, lineHeight: 17, color: noteColor },
  owed: { paddingVertical: 12 },
  column: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  parted: { borderLeftWidth: 1, borderLeftColor: dividerColor },
  explained: { alignItems: 'center', gap: 4 },
  bold: { fontWeight: 'bold' },
  legend: { flex: 1, flexWrap: 'wrap', justifyContent: 'flex-start', gap: 16 },
  mark: { width: 12, height: 4, borderRadius: 2 },
  heading: { minHeight: touchSize, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 4 },
  sectionTitle: { fontSize: 17, fontWeight: 'bold' },
  more: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center' },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  subTitle: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 14 },
});
