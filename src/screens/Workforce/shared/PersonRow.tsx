import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { RoundedAvatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { dial } from '~/utils/dial';

interface PersonRowProps {
  photo?: string | null;
  /** In a frame before the name: a team or a post. */
  tag?: string | null;
  name?: string | null;
  phone?: string | null;
  last?: boolean;
  /** Without it the whole row calls the person. */
  onPress?: () => void;
  /** In place of the button that calls him. */
  children?: ReactNode;
}

/** Somebody on the site, and the way to call him. */
export const PersonRow = ({ photo, tag, name, phone, last, onPress, children }: PersonRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress ?? (() => void dial(phone))}>
    <RoundedAvatar isAvatar src={photo} style={styles.photo} />
    <Row style={[styles.body, last && styles.last]}>
      <View style={styles.texts}>
        <Row style={styles.line}>
          {tag ? <Text style={styles.tag}>{tag}</Text> : null}
          <Text style={styles.name}>{name || '-'}</Text>
        </Row>
        <Text style={styles.phone}>{phone || '-'}</Text>
      </View>
      {children ?? (
        <TouchableOpacity
          style={styles.call}
          onPress={() => void dial(phone)}
          accessibilityRole="button"
          accessibilityLabel={`拨打${name ?? ''}的电话`}
        >
          <Phone size={20} color={primaryColor} />
        </TouchableOpacity>
      )}
    </Row>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    paddingLeft: spaces.m,
    backgroundColor: whiteColor,
  },
  photo: { width: 40, height: 40 },
  body: {
    flex: 1,
    alignSelf: 'stretch',
    paddingVertical: spaces.s,
    alignItems: 'center',
    marginLeft: spaces.edge,
    paddingRight: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  last: { borderBottomWidth: 0 },
  texts: { flex: 1 },
  // A name that doesn't fit beside the post stands under it.
  line: { flexWrap: 'wrap', alignItems: 'center', columnGap: spaces.s },
  tag: {
    paddingHorizontal: spaces.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: primaryColor,
    fontSize: fontSizes.small,
    lineHeight: 18,
    color: primaryColor,
  },
  name: { fontSize: 16 },
  phone: { marginTop: 2, fontSize: fontSizes.note, color: grayTextColor },
  call: { marginRight: 20, width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
