import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { RoundedAvatar } from '~/components/media/Avatar';
import { thumbnailOf } from '~/components/media/PictureTile';
import { Text } from '~/components/text/Text';
import type { TailingItem } from '~/services/Tailings/tailing';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { addressOf } from '~/utils/files';

const PHOTO = 90;

interface TailingRowProps {
  item: TailingItem;
  /** Written over the photo's lower corner. */
  badge?: string | null;
  /** In place of the first photo. */
  photo?: ReactNode;
  /** Beside the name. */
  mark?: ReactNode;
  /** Between the name and the facts, or in place of these. */
  children?: ReactNode;
  /** Under photo and facts. */
  footer?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A tailing with its first photo, on a card. */
export function TailingRow({ item, badge, photo, mark, children, footer, onPress, style }: TailingRowProps) {
  const content = (
    <>
      <Row style={styles.body}>
        <View style={styles.corner}>
          {photo ?? <RoundedAvatar src={thumbnailOf(addressOf(item.photoUrl?.[0]), PHOTO)} style={styles.photo} />}
          {badge ? <Text style={styles.badge}>{badge}</Text> : null}
        </View>
        <View style={styles.facts}>
          <Row style={styles.heading}>
            <Text style={styles.name} numberOfLines={2}>
              {item.tailingsName || '-'}
            </Text>
            {mark}
          </Row>
          {children ?? <TailingFacts item={item} />}
        </View>
      </Row>
      {footer}
    </>
  );
  const look = [styles.card, style];
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    // What a caller draws in it may be a button of its own.
    <TouchableOpacity
      style={look}
      activeOpacity={0.7}
      onPress={onPress}
      accessibilityRole={children ? undefined : 'button'}
    >
      {content}
    </TouchableOpacity>
  );
}

/** How much there is, and what is known of it. */
export const TailingFacts = ({ item }: { item: TailingItem }) => (
  <>
    <JoinedTexts texts={[`${item.number ?? ''}${item.unit ?? ''}`, item.model]} style={styles.quantity} />
    {item.brand ? <Text style={styles.note}>{item.brand}</Text> : null}
    <Remark text={item.remark} />
  </>
);

export const Remark = ({ text }: { text?: string | null }) =>
  text ? (
    <Text style={styles.note} numberOfLines={2}>
      {text}
    </Text>
  ) : null;

interface JoinedTextsProps {
  texts: readonly (string | null | undefined)[];
  style?: StyleProp<TextStyle>;
}

/** What there is of some texts, on one line with thin strokes between. */
export function JoinedTexts({ texts, style = styles.note }: JoinedTextsProps) {
  const present = texts.filter(Boolean);
  if (!present.length) return null;
  return (
    <Text style={style} numberOfLines={1}>
      {present.map((text, index) => [
        index > 0 && (
          <Text key={index} style={styles.stroke}>
            {'  |  '}
          </Text>
        ),
        text,
      ])}
    </Text>
  );
}

export const tailingStyles = StyleSheet.create({
  /** Between the cards of a list. */
  gap: { marginHorizontal: spaces.edge, marginTop: spaces.edge },
  /** Keeps the last row clear of what floats above the list. */
  end: { height: 100 },
});

const styles = StyleSheet.create({
  card: { padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  body: { gap: spaces.edge },
  // As high as the photo, so that the badge lies on it.
  corner: { alignSelf: 'flex-start' },
  photo: { width: PHOTO, height: PHOTO },
  badge: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderBottomLeftRadius: 5,
    borderTopRightRadius: 5,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    color: whiteColor,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  facts: { flex: 1, gap: spaces.xs },
  heading: { alignItems: 'flex-start', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  quantity: { fontSize: fontSizes.body, color: normalColor },
  stroke: { color: '#C9CCD6' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
