import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { ImageView } from '~/components/media/ImageView';
import { ExpandableText } from '~/components/text/ExpandableText';
import { Text } from '~/components/text/Text';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { SiteProblem } from '~/services/Diary/diary';
import { grayTextColor, normalColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { ProblemFacts } from './ProblemFacts';
import { ProblemStatusTag } from './ProblemStatusTag';
import { typeTextMap } from './problemTypes';

interface DiaryProblemCardProps {
  item: SiteProblem;
  /** Its place in its group. */
  index: number;
  /** Reads the order that it comes from. */
  onItem?: (problem: SiteProblem) => void;
  /** Among those of which some are to be chosen. */
  isStretch?: boolean;
}

/** One problem of a diary, to be read. */
export function DiaryProblemCard({ item, index, onItem, isStretch = false }: DiaryProblemCardProps) {
  const { type, content, photos, status, isEditable, recorderName, gmtCreate, createTime } = item;
  const time = gmtCreate || createTime;
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => onItem?.(item)}
      disabled={!onItem}
      accessibilityRole={onItem && 'button'}
    >
      {!isStretch && <Text style={styles.number}>{index + 1}.</Text>}
      <View style={styles.body}>
        {content && isStretch ? <ExpandableText text={content} textStyle={styles.content} /> : null}
        {content && !isStretch ? (
          <Text style={[styles.content, isEditable === 0 && styles.gray]}>
            <Text style={styles.gray}>{`【${typeTextMap[type ?? 0] ?? typeTextMap[0]}】`}</Text>
            {content}
          </Text>
        ) : null}
        <ImageView imageUrls={addressesOf(photos)} imageSpace={10} />
        <ProblemFacts problem={item} deadline="截止日期">
          {isStretch ? (
            <ProblemStatusTag status={status} />
          ) : onItem ? (
            <Row style={styles.more}>
              <Text style={styles.link}>查看整改详情</Text>
              <Chevron color={primaryColor} />
            </Row>
          ) : null}
        </ProblemFacts>
        {recorderName || time ? (
          <Text style={styles.recorder}>{`${recorderName ?? ''}提交于${time ? formatDate(time, 'HH:mm') : ''}`}</Text>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: spaces.xs, paddingVertical: spaces.edge },
  number: { fontSize: fontSizes.body, lineHeight: 24 },
  body: { flex: 1, gap: spaces.xs },
  content: { fontSize: fontSizes.body, lineHeight: 24, color: normalColor },
  gray: { color: grayTextColor },
  more: { marginLeft: 'auto', alignItems: 'center' },
  link: { fontSize: fontSizes.note, color: primaryColor },
  recorder: { alignSelf: 'flex-end', fontSize: fontSizes.small, color: noteColor },
});
