import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ExceptionPerson } from '~/services/Supervision/supervise';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Somebody who had to do with exceptions; `text` says with which, or with how many. */
export function ExceptionPersonRow({
  person: { userInfo },
  text,
}: {
  person: ExceptionPerson;
  text?: string | number;
}) {
  const position = userInfo?.positionNames?.join('/');
  return (
    <Row style={styles.row}>
      <Avatar circular isAvatar src={userInfo?.avatar} style={styles.avatar} />
      <View style={styles.person}>
        <Text style={styles.name} numberOfLines={2}>
          {userInfo?.userName || '-'}
        </Text>
        {position ? (
          <Text style={styles.position} numberOfLines={2}>
            {position}
          </Text>
        ) : null}
      </View>
      <Text style={styles.text}>{text}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 85,
    alignItems: 'center',
    gap: spaces.s,
    paddingVertical: spaces.s,
    paddingHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  avatar: { width: 50, height: 50 },
  person: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  position: { fontSize: fontSizes.body, color: grayTextColor },
  text: { flex: 1, fontSize: 16, textAlign: 'right' },
});
