import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { ImageView } from '~/components/media/ImageView';
import { Text } from '~/components/text/Text';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { PatrolInspection } from '~/services/Safety/inspection';
import { dividerColor, grayTextColor, primaryColor, successColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const [OPEN, DONE, QUALIFIED] = [0, 1, 2];

interface InspectionCardProps {
  inspection: PatrolInspection;
  /** Left out where there is nothing more to see. */
  onPress?: () => void;
}

/** One patrol in the lists. */
export function InspectionCard({ inspection, onPress }: InspectionCardProps) {
  const { status, problemDesc, photos, inspector, rectifierName, expiryDate } = inspection;
  return (
    // Without a button's role, for it holds buttons.
    <TouchableOpacity style={styles.card} disabled={!onPress} onPress={onPress}>
      {problemDesc ? <Text style={styles.description}>{problemDesc}</Text> : null}
      <ImageView imageUrls={addressesOf(photos)} style={styles.photos} />
      <View style={styles.foot}>
        {status === QUALIFIED ? (
          <View style={styles.pair}>
            <Text style={styles.text}>{`巡检人：${inspector || '-'}`}</Text>
            <Text style={styles.text}>巡检结果：合格</Text>
          </View>
        ) : (
          <>
            <View style={styles.lines}>
              <Text style={styles.text}>{`巡检人：${inspector || '-'}`}</Text>
              <Text style={styles.text}>{`整改人：${rectifierName || '-'}`}</Text>
              <Text style={styles.text}>{`整改截止日期：${expiryDate || '-'}`}</Text>
            </View>
            {status === OPEN && (
              <Button rounded onPress={onPress} style={styles.button}>
                去处理
              </Button>
            )}
            {status === DONE && (
              <View style={styles.pair}>
                <Text style={styles.text}>查看详情</Text>
                <ChevronRight size={16} color={grayTextColor} />
              </View>
            )}
          </>
        )}
      </View>
      {status !== QUALIFIED && <Stamp status={status} />}
    </TouchableOpacity>
  );
}

/** How far it is, as stamped on paper. */
function Stamp({ status }: Pick<PatrolInspection, 'status'>) {
  const [text, color] =
    status === OPEN ? ['待整改', warningColor] : status === DONE ? ['已整改', successColor] : ['已关闭', '#9E9E9E'];
  return (
    <View style={[styles.stamp, { borderColor: color }]} pointerEvents="none">
      <Text style={[styles.stampText, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: spaces.s, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  description: { minHeight: 44, paddingRight: 60, fontSize: fontSizes.body, lineHeight: 22, fontWeight: 'bold' },
  photos: { marginTop: spaces.s },
  foot: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: spaces.edge,
    paddingTop: spaces.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  lines: { flex: 1 },
  pair: { flexDirection: 'row', alignItems: 'center', columnGap: spaces.m, flexWrap: 'wrap' },
  text: { fontSize: fontSizes.note, lineHeight: 22, color: grayTextColor },
  button: { minHeight: 36, borderColor: primaryColor },
  stamp: {
    position: 'absolute',
    top: spaces.s,
    right: spaces.s,
    width: 54,
    height: 54,
    borderRadius: 27,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.7,
    transform: [{ rotate: '-18deg' }],
  },
  stampText: { fontSize: fontSizes.small, fontWeight: 'bold' },
});
