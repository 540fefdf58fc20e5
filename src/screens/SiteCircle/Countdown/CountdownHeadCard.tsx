import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DashedDivider, SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import type { CountdownItem } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { daysOf } from './countdownRules';

interface CountdownHeadCardProps {
  item: CountdownItem;
  btnListener: () => void;
}

/** The countdown that comes first, with its days at full size. */
export function CountdownHeadCard({ item, btnListener }: CountdownHeadCardProps) {
  const left = daysOf(item);
  const color = { color: left?.isLate ? '#FF1C1CFF' : '#3A79EFFF' };
  return (
    <>
      <SectionGap />
      <View style={styles.card}>
        <Text numberOfLines={1} style={styles.content}>
          {item.content || '-'}
        </Text>
        <Text style={styles.place}>{[item.projectName, item.detail].filter(Boolean).join('-')}</Text>
        <View style={styles.dashes}>
          <DashedDivider />
        </View>
        {left && (
          <Text>
            <DinText style={[styles.word, color]}>{left.prefix}</DinText>
            <DinText isBold style={[styles.days, color]}>{` ${left.days} `}</DinText>
            <DinText style={[styles.word, color]}>天</DinText>
          </Text>
        )}
        <Text style={styles.note}>{`目标日 ${item.expiryDate ?? '-'}`}</Text>
        <Button rounded onPress={btnListener} style={styles.button}>
          去处理
        </Button>
      </View>
      <SectionGap />
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: spaces.s, padding: spaces.m, backgroundColor: whiteColor },
  content: { fontSize: 20, fontWeight: 'bold', color: normalColor },
  place: { fontSize: fontSizes.note, color: grayTextColor },
  dashes: { alignSelf: 'stretch', height: 1 },
  word: { fontSize: fontSizes.title },
  days: { fontSize: 48 },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  button: { minWidth: 160, alignSelf: 'center' },
});
