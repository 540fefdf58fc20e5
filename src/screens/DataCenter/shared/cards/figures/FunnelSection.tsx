import { StyleSheet, View } from 'react-native';
import Svg, { Path, Polygon } from 'react-native-svg';
import { Text } from '~/components/text/Text';
import type { FundsItem } from '~/services/DataCenter/dashboard';
import { primaryColor, whiteColor } from '~/theme/colors';
import { alertColor, inkColor } from '../colors';
import { SectionTitle } from './SectionTitle';
import { writeFigure } from './writeFigure';

interface FunnelSectionProps {
  littleTitle?: string | null;
  list: readonly FundsItem[];
  hintText?: string | null;
  noLine?: boolean;
  isFormat?: boolean;
}

const HEIGHT = 46;
const GAP = 10;
const WIDTH = 180;
const SLANT = 10;

/** Amounts that narrow from row to row, each with its share of the one before. */
export const FunnelSection = ({ littleTitle, list, hintText, noLine, isFormat }: FunnelSectionProps) => (
  <View>
    <SectionTitle name={littleTitle} noLine={noLine} />
    <View style={styles.rows}>
      {list.map(({ title, funds, ratio, backgroundColor }, i) => {
        const color = backgroundColor || primaryColor;
        return (
          <View key={i} style={styles.row}>
            <View style={[styles.block, { width: WIDTH - SLANT * i, backgroundColor: color }]}>
              <Text style={styles.funds} numberOfLines={1} adjustsFontSizeToFit>
                {writeFigure(funds, isFormat)}
                <Text style={styles.small}>万</Text>
              </Text>
              <Text style={styles.small}>{title}</Text>
            </View>
            <Svg width={SLANT} height={HEIGHT}>
              <Polygon points={`0,0 ${SLANT},0 0,${HEIGHT}`} fill={color} />
            </Svg>
            {i > 0 && ratio != null && ratio !== '' && <Bracket place={i} ratio={ratio} />}
          </View>
        );
      })}
    </View>
    {hintText ? <Text style={styles.hint}>{hintText}</Text> : null}
  </View>
);

/** Leads from the middle of the row before to the middle of this one. */
function Bracket({ place, ratio }: { place: number; ratio: FundsItem['ratio'] }) {
  const width = SLANT + SLANT * place;
  const height = HEIGHT + GAP;
  return (
    <View style={[styles.bracket, { left: WIDTH + SLANT + 4 - SLANT * (place - 1) }]}>
      <Svg width={width} height={height + 8}>
        <Path d={`M0,4 H${width - 1} V${height + 4} H2`} fill="none" stroke="#999999" strokeWidth={1.5} />
        <Path d={`M6,${height} L1,${height + 4} L6,${height + 8}`} fill="none" stroke="#999999" strokeWidth={1.5} />
      </Svg>
      <Text style={styles.ratio}>{ratio}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: GAP, paddingBottom: 12 },
  row: { height: HEIGHT, flexDirection: 'row' },
  block: { height: HEIGHT, justifyContent: 'center', paddingLeft: 10 },
  funds: { fontSize: 18, fontWeight: 'bold', color: whiteColor },
  small: { fontSize: 12, color: whiteColor },
  bracket: {
    position: 'absolute',
    top: -(HEIGHT / 2 + GAP) - 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  ratio: { fontSize: 16, fontWeight: 'bold', color: inkColor },
  hint: { marginBottom: 12, fontSize: 13, color: alertColor },
});
