import TrashIcon from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { CircleMoment, MomentPerson } from '~/services/SiteCircle/siteCircle';
import { grayColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { useCircleActions } from '../CircleContext';

export interface MomentPartProps {
  data: CircleMoment;
  /** After an action that the counts above the feed have to follow. */
  callback?: () => void;
}

interface MomentHeaderProps extends MomentPartProps {
  person: MomentPerson;
  /** After the person's name. */
  children?: ReactNode;
}

/** Who did what, and the way to delete it where the person may. */
export function MomentHeader({ data, callback, person, children }: MomentHeaderProps) {
  const { onOperator } = useCircleActions();
  const isDeletable = data.operators?.some((operator) => operator?.code === 'delete');
  const remove = () =>
    onOperator(data, { value: 'delete' }).then(callback, () => {
      // The person has changed his mind, or has been told why it failed.
    });
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <PersonName person={person} />
        {children}
      </View>
      {isDeletable && (
        <TouchableOpacity
          style={styles.remove}
          onPress={remove}
          accessibilityRole="button"
          accessibilityLabel="删除动态"
        >
          <TrashIcon size={18} color={grayColor} />
        </TouchableOpacity>
      )}
    </View>
  );
}

export function PersonName({ person }: { person: MomentPerson }) {
  const { onPerson } = useCircleActions();
  return (
    <Text style={styles.name} onPress={() => onPerson(person)}>
      {person.username || '-'}
    </Text>
  );
}

export const HeaderText = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold', color: primaryColor },
  text: { fontSize: fontSizes.body, color: normalColor },
  remove: {
    width: touchSize,
    height: touchSize,
    marginTop: -spaces.edge,
    marginRight: -spaces.edge,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
