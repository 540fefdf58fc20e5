import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ApprovalInstance } from '~/services/Approval/approval';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Section } from './Section';

export const CopyToList = ({ items }: { items: ApprovalInstance['copySend'] }) => (
  <Section title="抄送人">
    <ScrollView horizontal contentContainerStyle={styles.people}>
      {items?.map(({ avatar, orgName }, index) => (
        <View key={index} style={styles.person}>
          <Avatar small src={avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {orgName}
          </Text>
        </View>
      ))}
    </ScrollView>
  </Section>
);

const styles = StyleSheet.create({
  people: { gap: spaces.m },
  person: { alignItems: 'center', gap: spaces.xs },
  name: { maxWidth: 72, fontSize: fontSizes.note, color: noteColor },
});
