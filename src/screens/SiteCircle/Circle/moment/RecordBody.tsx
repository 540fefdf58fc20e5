import ClipboardListIcon from 'lucide-react-native/icons/clipboard-list';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { ImageView } from '~/components/media/ImageView';
import { ExpandableText } from '~/components/text/ExpandableText';
import { Text } from '~/components/text/Text';
import type { MomentContent } from '~/services/SiteCircle/siteCircle';
import { dangerColor, dividerColor, grayTextColor, primaryColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { useCircleActions } from '../CircleContext';
import { HeaderText, MomentHeader, type MomentPartProps, PersonName } from './MomentHeader';

const recorderOf = ({ recorderId, recorderName }: MomentContent) => ({ userId: recorderId, username: recorderName });

/** A construction log or an inspection. */
export function RecordBody({ title, tag, ...part }: MomentPartProps & { title: string; tag?: string }) {
  const content = part.data.content ?? {};
  return (
    <>
      <MomentHeader {...part} person={recorderOf(content)}>
        <HeaderText text={title} />
        {tag && <Text style={[styles.tag, styles.outlined]}>{tag}</Text>}
      </MomentHeader>
      <TimeLine {...part} />
      <TextAndPhotos content={content} />
    </>
  );
}

/** A problem on site, and how far its rectification is. */
export function ProblemBody(part: MomentPartProps) {
  const { onRectify } = useCircleActions();
  const content = part.data.content ?? {};
  const { status, rectifierSelected, rectifierId, rectifierName, expiryDate } = content;
  const isOpen = !status;
  return (
    <>
      <MomentHeader {...part} person={recorderOf(content)}>
        {!isOpen && rectifierSelected !== 1 ? (
          <HeaderText text="现场已整改问题" />
        ) : (
          <>
            <HeaderText text="指派" />
            {rectifierSelected === 1 ? (
              <PersonName person={{ userId: rectifierId, username: rectifierName }} />
            ) : (
              <HeaderText text={'\u00A0管理员\u00A0'} />
            )}
            <HeaderText text="整改问题" />
          </>
        )}
        <Text style={[styles.tag, { backgroundColor: isOpen ? dangerColor : successColor }]}>
          {isOpen ? '未整改' : '已整改'}
        </Text>
      </MomentHeader>
      <TimeLine {...part} deadline={expiryDate} />
      <TextAndPhotos content={content} />
      <TouchableOpacity style={styles.order} onPress={() => onRectify(content)} accessibilityRole="button">
        <ClipboardListIcon size={16} color={primaryColor} />
        <Text style={styles.orderText}>查看整改单 ›</Text>
      </TouchableOpacity>
    </>
  );
}

const TimeLine = ({ data, deadline }: MomentPartProps & { deadline?: string | null }) => (
  <Row style={styles.time}>
    <Text style={styles.note}>{String(formatDate(data.gmtCreate, 'MM-DD HH:mm') ?? '')}</Text>
    {deadline ? (
      <>
        <View style={styles.divider} />
        <Text style={styles.deadline}>{`整改截止日期: ${formatDate(deadline, 'MM月DD日')}`}</Text>
      </>
    ) : null}
  </Row>
);

const TextAndPhotos = ({ content: { content, photos } }: { content: MomentContent }) => (
  <>
    {content ? <ExpandableText text={content} size={fontSizes.title} /> : null}
    {Array.isArray(photos) && <ImageView imageUrls={photos} isFixedWidth size={90} imageSpace={6} />}
  </>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: spaces.xs,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    color: whiteColor,
  },
  outlined: { borderWidth: 1, borderColor: successColor, color: successColor },
  time: { alignItems: 'center', gap: spaces.s },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  divider: { width: 1, height: 12, backgroundColor: dividerColor },
  deadline: { fontSize: fontSizes.note, color: dangerColor },
  order: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    minHeight: 36,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 18,
  },
  orderText: { fontSize: fontSizes.note, color: primaryColor },
});
