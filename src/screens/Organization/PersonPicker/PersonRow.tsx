import Check from 'lucide-react-native/icons/check';
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import ticked from '~/assets/ic_problem_select.png';
import unticked from '~/assets/ic_problem_unselect.png';
import { Avatar } from '~/components/media/Avatar';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import type { OrganizationMember } from '~/services/Organization/organization';
import { noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PersonRowProps extends Omit<TouchableOpacityProps, 'onPress'> {
  data: OrganizationMember;
  /** Whether several people can be ticked. */
  hasChecked?: boolean;
  checked?: boolean;
  searchValue?: string;
  onPress: (person: OrganizationMember) => void;
}

export const PERSON_ROW_HEIGHT = 76;

/** One person to choose. */
export const PersonRow = memo(function PersonRow({
  data,
  hasChecked = false,
  checked = false,
  searchValue,
  onPress,
  ...rest
}: PersonRowProps) {
  const name = data.orgName ?? '';
  const posts = data.positionIdNames?.map(({ positionName }) => positionName).join(',');
  return (
    <TouchableOpacity
      {...rest}
      style={styles.row}
      onPress={() => onPress(data)}
      accessibilityRole={hasChecked ? 'checkbox' : 'radio'}
      accessibilityState={{ checked }}
      accessibilityLabel={name}
    >
      {hasChecked && <Image source={checked ? ticked : unticked} style={styles.tick} />}
      <View style={styles.portrait}>
        <Text style={styles.surname}>{name[0]}</Text>
        <Avatar src={data.avatar} defaultSource={undefined} style={styles.avatar} />
      </View>
      <View style={styles.texts}>
        <HighlightText name={name} search={searchValue} style={styles.name} numberOfLines={1} />
        {posts ? (
          <Text numberOfLines={2} style={styles.posts}>
            {posts}
          </Text>
        ) : null}
      </View>
      {checked && !hasChecked && <Check size={20} color={primaryColor} />}
      <View style={[styles.line, hasChecked && styles.indented]} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PERSON_ROW_HEIGHT,
    paddingHorizontal: spaces.edge,
    gap: spaces.edge,
  },
  tick: { width: 22, height: 22 },
  portrait: {
    width: 44,
    height: 44,
    borderRadius: 6,
    backgroundColor: '#E8F0FC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  surname: { fontSize: fontSizes.title, color: primaryColor },
  avatar: { position: 'absolute', width: 44, height: 44, borderRadius: 6 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.title, lineHeight: 24, color: '#121212' },
  posts: { fontSize: fontSizes.note, lineHeight: 18, color: noteColor },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: '#EDEDED' },
  indented: { left: 36 },
});
