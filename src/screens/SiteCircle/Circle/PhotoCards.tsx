import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import { getResourceStatistical, getStatisticalCategory } from '~/services/SiteCircle/album';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';

interface Counted {
  count?: number | null;
}

const sumOf = (rows: readonly Counted[]) => rows.reduce((sum, { count }) => sum + (count ?? 0), 0);

export type PhotoCounts = Awaited<ReturnType<typeof countPhotos>>;

export async function countPhotos() {
  const [categories, today] = await Promise.all([
    getStatisticalCategory(),
    getResourceStatistical({ gmtCreate: getToday() }),
  ]);
  const kinds = (categories ?? []).filter(({ watermarkType }) => watermarkType !== 'my');
  const takers = today?.users ?? [];
  return { all: sumOf(kinds), kinds: kinds.length, today: sumOf(takers), takers: takers.length };
}

/** The ways into the album, each with its figures. */
export function PhotoCards({ data }: { data?: PhotoCounts }) {
  return (
    <Row style={styles.cards}>
      <Card title="全部照片" large={data?.all} small={data && `今日${data.today}`} onPress={() => push('AlbumIndex')} />
      <Card title="水印分类" large={data?.kinds} small={data && '类'} onPress={() => push('AlbumCategoryIndex')} />
      <Card
        title="拍照统计"
        large={data?.takers}
        small={data && '人今日'}
        onPress={() => push('PictureStatisticsIndex')}
      />
    </Row>
  );
}

interface CardProps {
  title: string;
  large?: number;
  small?: string;
  onPress: () => void;
}

const Card = ({ title, large, small, onPress }: CardProps) => (
  <TouchableOpacity style={styles.card} onPress={onPress} accessibilityRole="button">
    <Text style={styles.title}>{title}</Text>
    <Text numberOfLines={1}>
      <DinText isBold style={styles.large}>
        {large ?? '-'}
      </DinText>
      <DinText style={styles.small}>{` ${small ?? ''}`}</DinText>
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cards: { gap: spaces.s, paddingTop: spaces.s, paddingHorizontal: spaces.edge },
  card: { flex: 1, gap: spaces.xs, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  title: { fontSize: fontSizes.note, color: normalColor },
  large: { fontSize: 22, color: primaryColor },
  small: { fontSize: fontSizes.small, color: normalColor },
});
