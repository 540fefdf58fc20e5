import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { NamedMaterial } from '~/services/Material/materialBoard';
import { dividerColor, grayColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { MaterialFacts } from './MaterialFacts';

interface BudgetCandidateItemProps {
  material: NamedMaterial;
  isChosen?: boolean;
  /** Offers it as one of several, of which one is chosen. */
  onPress?: () => void;
}

export const BudgetCandidateItem = ({ material, isChosen = false, onPress }: BudgetCandidateItemProps) => (
  <TouchableOpacity
    style={styles.item}
    disabled={!onPress}
    onPress={onPress}
    activeOpacity={0.6}
    {...(onPress && { accessibilityRole: 'radio', accessibilityState: { checked: isChosen } })}
  >
    <View style={styles.facts}>
      <MaterialFacts {...material} />
    </View>
    {onPress && (isChosen ? <CircleCheck size={22} color={primaryColor} /> : <Circle size={22} color={grayColor} />)}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaces.edge,
    gap: spaces.edge,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  facts: { flex: 1 },
});
