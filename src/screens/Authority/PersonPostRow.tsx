import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Text } from '../../components/Text';
import { navigate } from '../../navigation/navigate';
import type { MemberPostsRow } from '../../services/position';
import { whiteColor } from '../../theme/colors';
import { fontSizes, spaces } from '../../theme/sizes';
import type { Press } from '../Search/routes';
import { CaptionedText } from './CaptionedText';

interface PersonPostRowProps {
  person: MemberPostsRow;
  /** Among search results. */
  press?: Press;
}

/** A person of the project with the posts held there. */
export function PersonPostRow({ person, press }: PersonPostRowProps) {
  const edit = () => navigate('ModifyPermission', { data: person });
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name}>{person.userName}</Text>
        <Button bordered rounded onPress={press ? press(edit) : edit} style={styles.button}>
          修改
        </Button>
      </View>
      <CaptionedText
        caption="已分配岗位："
        text={person.positionIdNames?.map(({ positionName }) => positionName).join('、')}
        emptyCaption="暂未分配岗位"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spaces.s, padding: spaces.m, backgroundColor: whiteColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.edge },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  button: { minHeight: 32 },
});
