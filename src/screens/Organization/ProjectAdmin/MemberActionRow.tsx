import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import { ADMIN, MAIN_ADMIN, type ProjectMember } from '~/services/Organization/projectAdmin';
import { primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { MemberRow } from './MemberRow';

interface MemberActionRowProps {
  item: ProjectMember;
  /** Hands over the role of the main administrator. */
  onMainManager: () => void;
  /** Makes the member an administrator, or an ordinary member again. */
  onManager: () => unknown;
  onDelete: () => void;
}

/** A member with what an administrator can do about the role. */
export function MemberActionRow({ item, onMainManager, onManager, onDelete }: MemberActionRowProps) {
  const [isRunning, run] = useRunning();
  return (
    <MemberRow item={item}>
      {item.adminSort === MAIN_ADMIN ? (
        item.isAdmin === 1 && <TextButton text="转让主管理员" color={warning} onPress={onMainManager} />
      ) : (
        <View style={styles.actions}>
          <TextButton
            text={item.adminSort === ADMIN ? '取消管理员' : '设为管理员'}
            color={primaryColor}
            disabled={isRunning}
            onPress={() => run(onManager)}
          />
          <TextButton text="移除" color={warning} onPress={onDelete} />
        </View>
      )}
    </MemberRow>
  );
}

interface TextButtonProps {
  text: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

const TextButton = ({ text, color, disabled, onPress }: TextButtonProps) => (
  <TouchableOpacity
    style={[styles.button, disabled && styles.disabled]}
    disabled={disabled}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Text style={[styles.text, { color }]}>{text}</Text>
  </TouchableOpacity>
);

const warning = '#FF4800';

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 15 },
  button: { minHeight: touchSize, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  text: { fontSize: 16 },
});
